namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>Takes a photo before one's eyes: a shutter closes, it flashes, the photo is there. Then a stamp says that it is good.</summary>
public sealed class StampedPhoto : Component
{
    private const float PhotoHeight = 620, Half = Backdrop.Height / 2, CloseSeconds = 0.25f, DarkSeconds = 0.75f, FlashSeconds = 0.4f, PrintSize = 200;

    private static readonly Picture
        s_blade = Picture.Draw("shutter", Backdrop.Width, Half + 10, static p =>
        {
            p.Fill(Craft.Box(0, 0, Backdrop.Width, Half + 10), Color.Rgb(0x2E3448));
            for (var x = -1100; x <= 1100; x += 200)
                p.Fill(Craft.Box(x, 0, 6, Half + 10), Color.Rgb(0x3B435B));
        }),
        s_flash = Picture.Draw("flash", Backdrop.Width, Backdrop.Height, static p => p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.White));

    private readonly Node[] _blades = new Node[2];
    private FramedPhoto _photo = null!;
    private Node _flash = null!, _print = null!;
    private SkeletonRenderer _stamp = null!;
    private Picture _picture = null!;

    /// <summary>Nothing is seen of it until it is taken.</summary>
    /// <param name="picture">What is in the photo.</param>
    /// <param name="sign">What the stamp prints.</param>
    public static StampedPhoto Add(Node stage, Picture picture, Picture sign, int order = 700)
    {
        var root = new Node("stamped photo", stage);
        return root.Add<StampedPhoto>(own =>
        {
            own._picture = picture;
            own._photo = FramedPhoto.Add(root, new(0, -20), order + 1);
            own._print = root.Picture(Stamps.Print(sign), new((picture.Size.X / picture.Size.Y * PhotoHeight / 2) - 90, 80 - (PhotoHeight / 2)), PrintSize, order + 5).Node;
            own._stamp = root.Figure(Stamps.Stamp, own._print.Position.AsVector2() - new Vector2(0, 80), order: order + 6);
            own._flash = root.Picture(s_flash, default, order: order + 8).Node;
            for (var i = 0; i < 2; i++)
                own._blades[i] = root.Picture(s_blade, new(0, Open(i)), order: order + 9).Node;
            own._print.IsSwitchedOn = own._flash.IsSwitchedOn = false;
        });
    }

    /// <summary>Ends when the photo is seen.</summary>
    public async Task Take(CancellationToken token)
    {
        await Move(static i => Closed(i), token);
        _photo.Show(_picture.ToTexture(), PhotoHeight);
        await Wait.Seconds(DarkSeconds, token);
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.c0363_08_shutter);
        _flash.IsSwitchedOn = true;
        _flash.ExFadeActive(false, FlashSeconds);
        await Move(static i => Open(i), token);
    }

    /// <summary>Ends when the stamp has risen again.</summary>
    /// <param name="printSeconds">When it prints.</param>
    public async Task Stamp(CancellationToken token, float printSeconds = Stamps.PrintMoment)
    {
        _stamp.State.TimeScale = Stamps.PrintMoment / printSeconds;
        _stamp.State.Set(0, "stamp");
        await Wait.Seconds(printSeconds, token);
        _stamp.State.TimeScale = 1;
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.Stamped);
        _print.IsSwitchedOn = true;
        await Wait.Seconds(1 - Stamps.PrintMoment, token);
    }

    private static float Open(int blade) => (blade == 0 ? 1 : -1) * Half * 1.52f;

    private static float Closed(int blade) => (blade == 0 ? 1 : -1) * Half / 2;

    private Task Move(Func<int, float> to, CancellationToken token) =>
        Task.WhenAll(_blades.Select((blade, i) => blade.MoveLocalYTo(to(i), CloseSeconds).Ease(Ease.InOutSine).Finished(token)));
}
