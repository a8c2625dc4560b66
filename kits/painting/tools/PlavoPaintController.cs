namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>A sheet with its tools. Both can be used while its gate is open, and a tool is heard as long as it paints.</summary>
public sealed class PlavoPaintController : Component, IKnowsNextMoves
{
    public PlavoPaintPalette paintPalette = null!;
    public PaintSurface paintManager = null!;

    private readonly PointerEvent _finger = new();
    private Node? _sound;
    private PlavoPaintTool? _pulled;
    private bool _isPulledOver;

    public PaintSurface PaintManager => paintManager;

    public Interact Interact { get; } = new();

    /// <summary>Whoever has an eraser, and a clean sheet, first takes something that paints.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => paintManager.NeedsPaint
        ? paintPalette.Node.FindAll<PlavoPaintTool>().Where(static tool => tool.Brush.Color is not null && tool.IsOpenFor(PointerTargetKind.Tap)).Select(static tool => new Move.Tap(tool.Node)).Take(1)
        : [];

    protected override void OnCreate()
    {
        paintPalette.Selected += tool => paintManager.Brush = tool.Brush;
        Interact.OnCanInteractChange += _ => Follow();
        Interact.OnInteractionCountChange += _ => Follow();
        paintManager.IsPainting.Subscribe(Sound).AddTo(this);
    }

    /// <summary>Whoever pulls a crayon onto the sheet paints with it.</summary>
    protected override void OnUpdate()
    {
        if (Game.Input.WentDown())
            _pulled = Touched?.FindAbove<PlavoPaintTool>();
        if (_pulled is null)
            return;
        _finger.Position = Game.Input.Position;
        if (!Game.Input.IsDown())
            LetGo();
        else if (_isPulledOver)
            ((IDrag)paintManager).OnDrag(_finger);
        else if (Touched == paintManager.Node && _pulled.CanClick(_finger))
            PaintWith(_pulled);
    }

    protected override void OnEnable() => Interact.CanInteract = true;

    protected override void OnDisable() => Interact.CanInteract = false;

    private Node? Touched => Game.Input.Events?.NodeAt(Game.Input.Position);

    private void PaintWith(PlavoPaintTool tool)
    {
        tool.OnPointerClick(_finger);
        (_isPulledOver, _finger.PressCamera) = (true, Game.Screen.MainCamera);
        ((IPointerDown)paintManager).OnPointerDown(_finger);
    }

    private void LetGo()
    {
        if (_isPulledOver)
            ((IPointerUp)paintManager).OnPointerUp(_finger);
        (_pulled, _isPulledOver) = (null, false);
    }

    private void Follow() => paintManager.TakesPaint = paintPalette.ClickInteract.CanInteract = Interact.CanInteractAndNotInteracting;

    private void Sound(bool isPainting)
    {
        _sound?.Destroy();
        _sound = isPainting && paintPalette.SelectedPaintToolPaintingSoundKey is { Length: > 0 } key ? SoundLoader.PlaySfxLoopFromKey(key) : null;
    }
}
