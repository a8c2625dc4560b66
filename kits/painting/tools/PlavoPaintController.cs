namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>A sheet with its tools. Both can be used while its gate is open, and a tool is heard as long as it paints.</summary>
public sealed class PlavoPaintController : Component
{
    public PlavoPaintPalette paintPalette = null!;
    public PaintSurface paintManager = null!;

    private Node? _sound;

    public PaintSurface PaintManager => paintManager;

    public Interact Interact { get; } = new();

    protected override void OnCreate()
    {
        paintPalette.Selected += tool => paintManager.Brush = tool.Brush;
        Interact.OnCanInteractChange += _ => Follow();
        Interact.OnInteractionCountChange += _ => Follow();
        paintManager.IsPainting.Subscribe(isPainting =>
        {
            // On a clean sheet there is nothing to erase: whoever moves over it wants to paint.
            if (isPainting && !paintManager.IsPainted)
                paintPalette.ChangeEraser();
            Sound(isPainting);
        }).AddTo(this);
    }

    protected override void OnEnable() => Interact.CanInteract = true;

    protected override void OnDisable() => Interact.CanInteract = false;

    private void Follow() => paintManager.TakesPaint = paintPalette.ClickInteract.CanInteract = Interact.CanInteractAndNotInteracting;

    private void Sound(bool isPainting)
    {
        _sound?.Destroy();
        _sound = isPainting && paintPalette.SelectedPaintToolPaintingSoundKey is { Length: > 0 } key ? SoundLoader.PlaySfxLoopFromKey(key) : null;
    }
}
