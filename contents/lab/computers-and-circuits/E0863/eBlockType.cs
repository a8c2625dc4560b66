namespace Tovana.Contents.Exp.E0863;

/// <summary>What the blocks switch on.</summary>
public enum eBlockType
{
    Red_Lamp,
    Blue_Lamp,
    Green_Lamp,
    Yellow_Lamp,
    LED,
    Fire,
    StarLight,
}
