namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>All that a model wears: painted clothes, other wings or hair, and one more thing. What isn't changed stays on.</summary>
public sealed class Outfit : PlavoCodingPaint_ModelCustomizeController
{
    private Action<Skeleton>? _thing;

    public SkeletonRenderer Figure => Node.Get<SkeletonRenderer>()!;

    /// <summary>Gives a part of the body another look: <c>outfit.Change("head", girl.DefaultSkin.In("head"))</c> is the hair of another girl.</summary>
    /// <param name="slot">The slot of the part.</param>
    /// <param name="looks">With the names that the part has had before.</param>
    public void Change(string slot, params IEnumerable<Attachment> looks)
    {
        modelSkinController.bodyParts[slot] = [.. looks];
        Dress();
    }

    /// <summary>Puts something on beside the clothes, and takes off what was put on before: <c>outfit.PutOn(figure => figure.Wear(hat))</c>.</summary>
    public void PutOn(Action<Skeleton> thing)
    {
        _thing = thing;
        Dress();
    }

    public override void ResetModel()
    {
        modelSkinController.bodyParts.Clear();
        _thing = null;
        base.ResetModel();
    }

    /// <summary>New clothes set back all slots of the figure.</summary>
    protected override void Dress()
    {
        base.Dress();
        _thing?.Invoke(Figure.Skeleton);
    }
}
