namespace Tovana.Common.Script.Manager.GameData;

/// <summary>How a server answers to the question for a list.</summary>
internal enum ListAnswer
{
    Came,
    IsUnderWay,
    Refused,
}
