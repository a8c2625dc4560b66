namespace Tovana.VaskLab;

/// <summary>Says whether a thing is where it belongs.</summary>
public abstract class VaskDragDropPairAnswerCheckerBase
{
    public abstract bool IsCollide(VaskDragDropPairItem pairItem);
}
