/**
 * The rows of a form, all told apart by `label`, with their `value` and an
 * `onChange` that gets the new one:
 *
 *     <FormRows>
 *       <TextRow label="姓名" required value={name} onChange={(text) => enter({ name: text })} />
 *       <PhoneRow label="手机号" value={phone} onChange={(number) => enter({ phone: number })} />
 *       <PasswordRow label="新密码" value={password} onChange={(text) => enter({ password: text })} />
 *       <SumRow label="押金" unit="元" value={deposit} onChange={(yuan) => enter({ deposit: yuan })} />
 *       <CounterRow label="数量" max={9} value={count} onChange={(number) => enter({ count: number })} />
 *       <ChooseRow label="门店" value={shop.name} onPress={chooseShop} />
 *       <ChooseRow label="星座" options={signs} value={sign} onChange={(text) => enter({ sign: text })} />
 *       <ChipsRow label="性别" options={sexes} value={sex} onChange={(code) => enter({ sex: code })} />
 *       <DateRow label="生日" max={today} value={birthday} onChange={(day) => enter({ birthday: day })} />
 *       <SwitchRow label="公开" value={isPublic} onChange={(isOn) => enter({ isPublic: isOn })} />
 *       <PlaceRow label="地址" navigation={navigation} value={place} onChange={(found) => enter(found)} />
 *       <RegionRow label="地区" value={region} onChange={(chosen) => enter(chosen)} />
 *       <NotesRow label="备注" maxLength={200} value={notes} onChange={(text) => enter({ notes: text })} />
 *     </FormRows>
 */
export { ChipsRow } from './ChipsRow';
export { ChooseRow } from './ChooseRow';
export { ContactsButton } from './ContactsButton';
export { CounterRow } from './CounterRow';
export { DateRow } from './DateRow';
export { NotesRow } from './NotesRow';
export { PasswordRow } from './PasswordRow';
export { PhoneRow } from './PhoneRow';
export { PlaceRow } from './PlaceRow';
export { RegionRow } from './RegionRow';
export { SumRow } from './SumRow';
export { SwitchRow } from './SwitchRow';
export { TextRow } from './TextRow';
export { wholeRecords, withRetired } from './rowOption';
