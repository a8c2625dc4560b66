namespace Tovana.Modules.Maps;

/// <summary>Bushes stand in the ways. The one with the answer opens.</summary>
public abstract class BushStage : CrossingStage
{
    public Bush[] bushs = [];

    protected sealed override IReadOnlyList<Gate> Gates => bushs;
}
