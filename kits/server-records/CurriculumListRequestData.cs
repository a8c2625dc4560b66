namespace Tovana.Common.Script.Global;

/// <summary>Asks for the curriculum.</summary>
public sealed class CurriculumListRequestData : AbstractRequestData;
