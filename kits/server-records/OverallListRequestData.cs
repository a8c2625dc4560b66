namespace Tovana.Common.Script.Global;

/// <summary>Asks for the catalogue.</summary>
public sealed class OverallListRequestData : AbstractRequestData;
