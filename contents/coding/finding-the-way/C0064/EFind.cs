namespace Tovana.Contents.Coding.C0064;

/// <summary>What Vezo finds on his way.</summary>
public enum EFind
{
    Puddle,
    Berry,
}
