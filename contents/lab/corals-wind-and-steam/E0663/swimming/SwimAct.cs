namespace Tovana.Contents.Exp.E0663;

/// <summary>What the swimmer can do besides swimming.</summary>
internal enum SwimAct
{
    /// <summary>Mends the coral where it is.</summary>
    Mend,
}
