namespace Tovana.Contents.Coding.C0864;

/// <summary>Bare ground: the toy is buried under a heap, and the dog digs it out.</summary>
public sealed class C0864_ObjectInGround : HidingPlace
{
    private const float BurySeconds = 0.35f, DigSeconds = 0.9f;
    private const int Order = 20, Digs = 2;

    public Color earth;

    private Node _heap = null!, _hole = null!;
    private ParticleSystem _dirt = null!;

    public override void Hide(SearchThing toy)
    {
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.HideGround);
        toy.Node.ScaleTo(0.2f, BurySeconds).OnComplete(() => toy.Look.Enabled = false);
        _heap.IsSwitchedOn = true;
        _heap.PopUp(BurySeconds);
    }

    public override async Task Search(SearchThing toy, SkeletonRenderer dog, bool isSlow, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.DogDig);
        _dirt.Play();
        _heap.ScaleTo(0.3f, DigSeconds);
        for (var i = 0; i < Digs; i++)
            await Act(dog, "dig", isSlow, token);
        _dirt.Stop();
        (_heap.IsSwitchedOn, _hole.IsSwitchedOn) = (false, true);
        await Discover(toy, isSlow, token);
    }

    /// <summary>What flies when somebody digs, until it is stopped.</summary>
    public static ParticleSettings Dirt(Color earth) =>
        Particles.Puff with { Bursts = [], Loops = true, Rate = 26, Colors = [earth, earth.Darker(0.2f)], Size = (20, 46), Direction = 110, Spread = 70, Speed = (260, 520), Gravity = 900 };

    protected override void OnCreate()
    {
        base.OnCreate();
        var heap = Picture.Draw($"heap {earth}", 130, 80, p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-62, -34).Curve(-46, 10, -26, 36, 2, 36).Curve(30, 34, 48, 6, 62, -34).Close()), earth);
            foreach (var (x, y, size) in new[] { (-26f, -6f, 9f), (10, 14, 8), (28, -14, 10), (-4, -22, 7) })
                p.Fill(Shape.Circle(new(x, y), size), earth.Darker(0.14f));
        });
        var hole = Picture.Draw($"hole {earth}", 130, 60, p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(default, new(124, 56))), earth);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -2), new(96, 38))), earth.Darker(0.4f));
        });
        _hole = Node.Picture(hole, new(0, -14), order: 3).Node;
        _heap = Node.Picture(heap, new(0, -4), order: Order).Node;
        _heap.IsSwitchedOn = _hole.IsSwitchedOn = false;
        _dirt = Node.Effect(Dirt(earth), order: Order + 1);
    }
}
