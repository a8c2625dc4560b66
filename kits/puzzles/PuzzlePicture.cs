namespace Tovana.Modules.Ulvi.Contents;

/// <summary>A whole picture with gaps on it. When a gap has its piece it goes, and the picture shows there again.</summary>
public sealed class PuzzlePicture : Component
{
    private const float FadeSeconds = 0.5f, PopSeconds = 0.5f, QuickSeconds = 0.5f;

    /// <summary>The lines along which it was cut, and what holds all loose pieces.</summary>
    public Node lines = null!, tray = null!;

    /// <summary>What shows all of it.</summary>
    public Node whole = null!;

    /// <summary>The gaps, in the order in which they call for their pieces.</summary>
    public UlviDrop[] gaps = [];

    public ParticleSystem smoke = null!, sparks = null!;

    /// <summary>Gives the gaps a color of their own, in which they blink quicker.</summary>
    public void ColorGaps(Color color)
    {
        foreach (var gap in gaps)
            if (gap.Node.Get<Ulvi_SSM_Highlight>() is { } look)
                (look.DefaultColor, look.BlingDuration) = (color, QuickSeconds);
    }

    /// <summary>Pieces vanish from it in a cloud.</summary>
    public void Break(float seconds)
    {
        smoke.PlayOnce();
        ShowGaps(seconds);
    }

    /// <summary>It wasn't seen before it breaks: in the cloud come its gaps, and then what is around them.</summary>
    public void ComeInCloud(float seconds)
    {
        Node.IsSwitchedOn = true;
        whole.IsSwitchedOn = false;
        whole.ExFadeActive(true, 0).After(seconds);
    }

    /// <summary>It has gaps, and had them before.</summary>
    public void ShowGaps(float seconds)
    {
        foreach (var part in Parts)
            part.ExFadeActive(true, seconds);
    }

    /// <summary>The pieces pop up.</summary>
    public void ShowPieces()
    {
        tray.IsSwitchedOn = true;
        foreach (var piece in tray.Children)
            piece.PopUp(PopSeconds);
    }

    /// <summary>The pieces come up from so far below.</summary>
    public void RaisePieces(float from, float seconds)
    {
        tray.IsSwitchedOn = true;
        tray.LocalPosition -= new Vector3(0, from, 0);
        tray.MoveBy(new(0, from), seconds).Ease(Ease.InOutQuad);
    }

    /// <summary>The next free gap calls for its piece; any other one may be filled as well.</summary>
    public void CallForNext() => Call(gaps.FirstOrDefault(static gap => gap.IsFree));

    /// <summary>Only this gap calls for its piece, or none.</summary>
    internal void Call(UlviDrop? calling)
    {
        foreach (var gap in gaps)
            gap.Node.Get<Ulvi_SSM_Highlight>()!.SetState(gap == calling ? E_SS_Highlight.PlayLoop : E_SS_Highlight.Default);
    }

    /// <summary>A piece lies in its gap, and becomes one with the picture.</summary>
    public void Close(Node piece, Node gap)
    {
        sparks.PlayOnce(gap.Position);
        UlviUtil.FadeAlphaInChildren([piece, gap], 1, 0, FadeSeconds, activate: true);
        if (!gaps.Any(static gap => gap.IsFree))
            lines.ExFadeActive(false, FadeSeconds);
    }

    private IEnumerable<Node> Parts => [lines, .. gaps.Select(static gap => gap.Node)];

    protected override void OnCreate()
    {
        tray.IsSwitchedOn = false;
        foreach (var part in Parts)
            part.IsSwitchedOn = false;
    }
}
