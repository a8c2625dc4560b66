namespace Tovana.Contents.Exp.E1763;

public enum eSexType
{
    Man,
    Girl,
}
