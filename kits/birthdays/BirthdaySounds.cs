namespace Tovana.Modules.Birthdays;

/// <summary>
/// What all birthdays have in their sound tables, besides what their scenes name. Where candles count differently, somebody who takes one more
/// of them is told that there are enough, or that this cake needs none; where all count the same, whoever misses the cake hears where they go. Whoever
/// pulls a candle elsewhere, and so hasn't got it out of its box, hears how it is done.
/// </summary>
internal static class BirthdaySounds
{
    public const string BGM003 = "BGM003", BirthDay = "BirthDay", DeployCandle = "DeployCandle", Fire = "Fire", Reset = "Reset", FanFare = "FanFare", Cheer = "Cheer", Blow = "Blow", StageClear = "StageClear", Enough1 = "Enough1", Enough10 = "Enough10", None1 = "None1", Beside = "Beside", Pull = "Pull";
}
