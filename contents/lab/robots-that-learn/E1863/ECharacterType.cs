namespace Tovana.Contents.Exp.E1863;

/// <summary>Who explains the report.</summary>
public enum ECharacterType
{
    Farmer,
    FarmFarm,
    Bimo,
}
