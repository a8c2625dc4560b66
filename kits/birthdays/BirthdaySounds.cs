namespace Tovana.Modules.Birthdays;

/// <summary>
/// What all birthdays have in their sound tables, besides "Clear6" for the age and "Number6" for each number on the way. Where candles count
/// differently, "Enough10" tells who takes one more of them that there are enough, and "None1" that this cake needs none.
/// </summary>
internal static class BirthdaySounds
{
    public const string BGM003 = "BGM003", BirthDay = "BirthDay", DeployCandle = "DeployCandle", Fire = "Fire", Reset = "Reset", FanFare = "FanFare", Cheer = "Cheer", Blow = "Blow", StageClear = "StageClear", Enough = "Enough", None = "None";
}
