namespace Tovana.Contents.Math.Measuring;

/// <summary>A thing that can be measured, and touched.</summary>
public interface IMeasured
{
    Node Node { get; }

    /// <summary>How long, heavy or much it is.</summary>
    int Amount { get; }
}
