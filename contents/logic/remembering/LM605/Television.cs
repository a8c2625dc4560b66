using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Contents.Logic.LM605;

/// <summary>A television on its cabinet, which shows one film as often as it is asked to.</summary>
public sealed class Television : Component
{
    private const float Width = 860, Height = Width * 9 / 16, Frame = 34, CabinetHeight = 130, StillHeight = 400;

    private static readonly Picture s_set = Picture.Draw("television", Width + (Frame * 2) + 20, Height + (Frame * 2) + CabinetHeight + 20, static p =>
    {
        const float Middle = CabinetHeight / 2;
        var (wood, foot) = (Colors.Wood, -(Height / 2) - Frame);
        p.Solid(Craft.Box(0, foot, 740, CabinetHeight, 16), wood, 10);
        foreach (var x in new[] { -180, 180 })
        {
            p.Fill(Craft.Box(x, foot + 4, 330, CabinetHeight - 44, 10), wood.Lighter(0.25f));
            p.Fill(Shape.Circle(new(x, foot + 4), 10), wood.Darker(0.3f));
        }
        p.Solid(Craft.Box(0, Middle, Width + (Frame * 2), Height + (Frame * 2), 40), Colors.Ink, 12);
        var screen = Craft.Box(0, Middle, Width, Height, 12);
        p.Fill(screen, Color.Rgb(0x3C4468));
        p.Within(screen, static p => p.At(Craft.Turned(-190, Middle, -28), static p => p.Fill(Craft.Box(0, 0, 130, 900), Color.White.WithAlpha(0.07f))));
    });

    private VideoPlayer _player = null!;
    private SpriteRenderer _screen = null!, _still = null!;
    private string _film = "";

    /// <param name="at">The middle of its screen.</param>
    public static Television Add(Node parent, Vector2 at, string film, int order)
    {
        parent.Picture(s_set, at - new Vector2(0, CabinetHeight / 2), order: order);
        var node = new Node("screen", parent) { LocalPosition = new(at, 0) };
        return node.Add<Television>(own =>
        {
            (own._film, own._player) = (film, node.Add<VideoPlayer>());
            own._screen = node.Add<SpriteRenderer>(screen => (screen.SortingLayer, screen.SortingOrder) = (SortingLayers.Object, order + 1));
            own._still = node.Picture(Pictures.Get("red question mark"), default, StillHeight, order + 2);
            own._still.Node.IsSwitchedOn = false;
        });
    }

    /// <summary>Shows one picture; a question mark, unless there is something better.</summary>
    public void Show(Picture? picture = null)
    {
        _still.Node.IsSwitchedOn = true;
        if (picture is not null)
            _still.Sprite = new(picture) { PixelsPerUnit = picture.Size.Y / StillHeight };
        _still.Node.Pulse();
    }

    /// <summary>Shows the film from its beginning, and is dark again after it.</summary>
    public async Task Play(CancellationToken token)
    {
        if (!_player.CanPlay)
        {
            _player.Open(_film);
            await Wait.Until(() => _player.CanPlay, token);
            _screen.Sprite = new(_player.Texture!) { PixelsPerUnit = _player.Size.X / Width };
        }
        (_screen.Enabled, _still.Node.IsSwitchedOn) = (true, false);
        _player.Rewind();
        _player.Play();
        await Wait.Until(() => _player.Time >= _player.Length, token);
        _screen.Enabled = false;
    }

    protected override void OnCreate() => this.PauseWithGame(() => _player);
}
