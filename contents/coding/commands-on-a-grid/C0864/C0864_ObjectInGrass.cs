namespace Tovana.Contents.Coding.C0864;

/// <summary>A tuft of grass: the toy peeks out of it. The dog barks at it, and pushes the grass aside.</summary>
public sealed class C0864_ObjectInGrass : HidingPlace
{
    private const float DuckSeconds = 0.3f, Small = 0.74f, PeekY = 46;
    private const int Order = 20;

    public Color grass;

    private Node _tuft = null!;

    public override void Hide(SearchThing toy)
    {
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.HideGrass);
        toy.Node.ScaleTo(Small, DuckSeconds);
        toy.Settled += () =>
        {
            toy.Look.SortingOrder = Order - 2;
            toy.Node.MoveBy(new(0, PeekY), DuckSeconds);
        };
        Rustle();
    }

    public override async Task Search(SearchThing toy, SkeletonRenderer dog, bool isSlow, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.DogBark);
        await Act(dog, "bark", isSlow, token);
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.DogTouch);
        Rustle();
        await Act(dog, "touch", isSlow, token);
        await Discover(toy, isSlow, token);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        var tuft = Picture.Draw($"tuft {grass}", 150, 110, p =>
        {
            for (var i = 0; i < 11; i++)
            {
                var (x, tip, height) = (-55f + (i * 11), ((i * 7) % 5 * 8) - 16, 62 + ((i * 5) % 4 * 10));
                p.Fill(Shape.Draw(o => o.Move(x - 9, -50).Curve(x - 6, -20, x + (tip / 2f), height - 70, x + tip, height - 50).Curve(x + 8, height - 80, x + 9, -20, x + 9, -50).Close()), i % 2 == 0 ? grass : grass.Darker(0.13f));
            }
        });
        _tuft = new Node("tuft", Node) { LocalPosition = new(0, -48, 0) };
        _tuft.Picture(tuft, new(0, 44), order: Order);
    }

    private void Rustle() => _tuft.PunchTurn(8);
}
