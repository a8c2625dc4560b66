using Tovana.Common.Script.BaseFramework.Memorizer;

namespace Tovana.VaskLab;

/// <summary>A place or size that a thing once had.</summary>
public sealed class VaskTransformMemoItem(Node target, Func<Node, Vector3> getter, Action<Node, Vector3> setter)
    : TargetMemorizer<Node, Vector3>(target, getter, setter)
{
    public Vector3 Value => MemorizedValue;

    public void Record() => Memorize();
}
