namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>A row of tools of which one is chosen. Where the screen is too narrow for it, the child pulls it to and fro.</summary>
public class PlavoPaintPalette : Component, IDrag, IOpenFor
{
    private const float Edge = 0.1f;

    /// <summary>Show that there is more on this side.</summary>
    public Node? leftArrowUI, rightArrowUI;

    /// <summary>Heard when a tool is chosen.</summary>
    public string paintToolClickSoundKey = "";

    /// <summary>The one that is chosen at the beginning.</summary>
    public PlavoPaintTool? defaultSelectedPaintTool;

    /// <summary>What holds the tools and moves, and how wide it is.</summary>
    public Node content = null!;
    public float contentWidth;

    private readonly List<PlavoPaintTool> _paintToolList = [];

    /// <summary>Told of the tool that is chosen now.</summary>
    public event Action<PlavoPaintTool>? Selected;

    /// <summary>Tools can be chosen while it is open.</summary>
    public Interact ClickInteract { get; } = new();

    public PlavoPaintTool? SelectedPaintTool { get; private set; }

    public string? SelectedPaintToolPaintingSoundKey => SelectedPaintTool?.PaintingSoundKey;

    /// <summary>Which part of the row shows: 0 is its left end, 1 its right one.</summary>
    public float Scroll
    {
        get => Hidden > 0 ? 0.5f - (content.LocalPosition.X / Hidden) : 0;
        set
        {
            content.LocalPosition = content.LocalPosition with { X = (0.5f - Math.Clamp(value, 0, 1)) * Hidden };
            ShowArrows();
        }
    }

    private float Hidden => MathF.Max(0, contentWidth - (Game.Screen.MainCamera is { } camera ? camera.HeightAt() * camera.Aspect : contentWidth));

    bool IOpenFor.IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drag && Hidden > 0;

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (Hidden > 0)
            Scroll -= pointer.Delta.X / Hidden;
    }

    protected override void OnStart()
    {
        Scroll = 0;
        InitPaintToolList();
        if (defaultSelectedPaintTool is { } first)
            Select(first, isAnimated: false);
    }

    protected virtual void InitPaintToolList()
    {
        _paintToolList.AddRange(Node.FindAll<PlavoPaintTool>());
        foreach (var tool in _paintToolList)
        {
            tool.ClickPredicate += (pointer, _) => !pointer.IsDragging && ClickInteract.CanInteract && Interact.Above(Node) is null or { CanInteract: true };
            tool.OnClick += (_, _) => OnPaintToolClick(tool);
        }
    }

    protected virtual void OnPaintToolClick(PlavoPaintTool paintTool)
    {
        Interact.Above(Node)?.ClickInteraction();
        SelectedPaintTool?.SetSelect(false, true);
        Select(paintTool, isAnimated: true);
        PlayClickSound();
    }

    protected virtual void PlayClickSound()
    {
        if (paintToolClickSoundKey.Length > 0)
            SoundLoader.PlaySfxFromKey(paintToolClickSoundKey);
    }

    private void Select(PlavoPaintTool tool, bool isAnimated)
    {
        SelectedPaintTool = tool;
        tool.SetSelect(true, isAnimated);
        Selected?.Invoke(tool);
    }

    private void ShowArrows()
    {
        if (leftArrowUI is not { } left || rightArrowUI is not { } right)
            return;
        (left.IsSwitchedOn, right.IsSwitchedOn) = (Hidden > 0 && Scroll > Edge, Hidden > 0 && Scroll < 1 - Edge);
    }
}
