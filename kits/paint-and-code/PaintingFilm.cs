namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Somebody paints, and the painting comes onto a model's clothes, or onto something else: so the child sees what it will do itself.</summary>
public class PaintingFilm : StageBase, IShowsOnCard
{
    private const float LookSeconds = 1, BeforePainting = 1.6f, StrokeSeconds = 0.45f, FlightSeconds = 0.8f, PageSize = 420, PaintingSize = 400;

    public SkeletonRenderer painter = null!;
    public ParticleSystem sparks = null!;

    /// <summary>None where a lecture shows the painting on something else.</summary>
    public PlavoCodingPaint_ModelCustomizeController? model;

    /// <summary>The keys of what the painter says, while it paints and when all see the clothes.</summary>
    public string whilePainting = "", whenWorn = "";

    private Node _page = null!;
    private Node[] _strokes = [];
    private Picture _painting = null!;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows what the child makes itself.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    /// <summary>Where the page flies.</summary>
    protected virtual Vector3 Goal => model!.Node.Position + new Vector3(0, 210, 0);

    /// <summary>A page, and what comes onto it one after the other.</summary>
    public void AddPage(Vector2 at, params IReadOnlyList<(Picture Look, Vector2 At, float Size)> strokes)
    {
        _page = Node.Picture(Things.Card("", Color.White, PaintingSize, PaintingSize), at, PageSize, order: 40).Node;
        _strokes = [.. strokes.Select(stroke => _page.Picture(stroke.Look, stroke.At, stroke.Size, order: 41).Node)];
        _painting = Picture.Draw("painting", PaintingSize, PaintingSize, p =>
        {
            foreach (var (look, place, size) in strokes)
                p.Draw(look, Rect.Around(place, new(size)));
        });
    }

    protected override async Task Run()
    {
        Prepare();
        await Pause(LookSeconds);
        painter.State.Set(0, "talk", loop: true);
        var line = Say(whilePainting);
        await Pause(BeforePainting);
        foreach (var stroke in _strokes)
        {
            SoundLoader.PlaySfxFromKey(PaintAndCode_SoundKey.PenDraw);
            stroke.PopUp();
            await Pause(StrokeSeconds);
        }
        await line;
        SoundLoader.PlaySfxFromKey(PaintAndCode_SoundKey.PageFlies);
        _page.ScaleTo(0.25f, FlightSeconds);
        await _page.JumpTo(Goal, 140, FlightSeconds).Finished(Visit);
        _page.IsSwitchedOn = false;
        Show(_painting);
        sparks.PlayOnce(Goal);
        SoundLoader.PlaySfxFromKey(PaintAndCode_SoundKey.ApplyPattern);
        painter.State.Set(0, "clap", loop: true);
        await Say(whenWorn);
        await Pause(LookSeconds);
        CompleteStage();
    }

    /// <summary>Nothing is painted yet.</summary>
    protected virtual void Prepare() => model!.ResetModel();

    /// <summary>The painting is there.</summary>
    protected virtual void Show(Picture painting)
    {
        model!.Print(painting);
        model.Node.Get<SkeletonRenderer>()!.State.Set(0, "correct", loop: true);
    }

    protected override void OnCreate()
    {
        foreach (var stroke in _strokes)
            stroke.IsSwitchedOn = false;
    }
}
