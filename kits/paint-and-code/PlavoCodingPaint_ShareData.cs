namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>What the stages of a lecture share in which a painting becomes a pattern.</summary>
public class PlavoCodingPaint_ShareData : PlavoCodingPrograming_ShareData
{
    /// <summary>The patterns made of the painting; another one has to stand here before the phases are laid out.</summary>
    public PatternTextureManager patternTextureManager = new();

    private PlavoPaintController? _paintController;

    /// <summary>The page with its crayons. Where something else is painted, there is none.</summary>
    public PlavoPaintController paintController
    {
        get => _paintController ?? throw new InvalidOperationException("Nothing is painted on a page here.");
        set => _paintController = value;
    }

    /// <summary>Leads from the blocks back to the painting.</summary>
    public ClickableObject drawButton = null!;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        patternTextureManager.Dispose();
    }
}
