namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Where the curriculum came from.</summary>
public enum CurriculumListLoadType
{
    None,
    Dummy,
    Local,
    Server,
}
