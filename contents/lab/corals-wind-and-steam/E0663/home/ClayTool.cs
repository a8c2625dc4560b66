namespace Tovana.Contents.Exp.E0663;

/// <summary>What the printer works with.</summary>
internal enum ClayTool
{
    Nozzle,
}
