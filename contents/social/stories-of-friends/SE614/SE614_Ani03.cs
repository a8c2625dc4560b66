namespace Tovana.Contents.Social.SE614.Scripts.Animation;

/// <summary>A house on an easel has become all crooked, and is beautiful nevertheless.</summary>
public sealed class SE614_Ani03 : SE614_Ani
{
    private const float Height = 520, BrushHeight = 110;

    private Node _sun = null!;

    /// <summary>Where the easel's feet stand.</summary>
    public Vector2 easel;

    public override async Task BeforeRecord(CancellationToken visit)
    {
        await SoundLoader.Say(SE614_SoundKey.kr_se614_fch_03, visit);
        sad.Feel(Mood.Sad);
        await Tell(SE614_SoundKey.kr_se614_na_09, visit);
        await Tell(SE614_SoundKey.kr_se614_ch_03, visit);
    }

    public override async Task AfterRecord(CancellationToken visit)
    {
        sad.Feel(Mood.Proud);
        sad.State.PlayOnce("push", then: "clear");
        await Wait.Seconds(0.4f, visit);
        SoundLoader.PlaySfxFromKey(SE614_SoundKey.pop);
        _sun.PopUp();
        friend.State.PlayOnce("clear");
        await SoundLoader.Say(SE614_SoundKey.kr_se614_na_11, visit);
    }

    protected override void OnCreate()
    {
        var middle = easel + new Vector2(0, Height / 2);
        Node.Picture(s_easel, middle, Height, order: 12);
        _sun = Node.Picture(Pictures.Get("sun"), middle + new Vector2(92, 164), 84, order: 13).Node;
        _sun.IsSwitchedOn = false;
        sad.Skeleton.ScaleX = 1;
        sad.Hold(Pictures.Get("paintbrush"), BrushHeight);
    }

    private static readonly Picture s_easel = Picture.Draw("easel with a crooked house", 400, 520, static p =>
    {
        var wood = Color.Rgb(0xC98F5B);
        p.Stroke(Shape.Draw(static o => o.Move(-60, 150).Line(-140, -254)), wood, 20);
        p.Stroke(Shape.Draw(static o => o.Move(60, 150).Line(140, -254)), wood, 20);
        p.Solid(Craft.Box(0, -78, 350, 24, 8), wood, 6);
        p.Solid(Craft.Box(0, 86, 320, 300, 8), Color.White, 6);
        // Drawn by somebody who is five.
        p.Stroke(Shape.Draw(static o => o.Move(-84, -30).Line(-104, 78).Line(22, 98).Line(44, -38).Close()), Colors.Blue, 10);
        p.Stroke(Shape.Draw(static o => o.Move(-122, 70).Line(-24, 172).Line(52, 88)), Colors.Red, 10);
        p.Stroke(Shape.Draw(static o => o.Move(-46, -34).Line(-50, 24).Line(-14, 28).Line(-4, -36)), Colors.Brown, 9);
        p.Stroke(Shape.Draw(static o => o.Move(-70, 46).Line(-72, 66).Line(-46, 70).Line(-44, 44).Close()), Colors.Orange, 7);
        p.Stroke(Shape.Draw(static o => o.Move(-146, -42).Line(-60, -36).Line(40, -44).Line(146, -36)), Colors.Green, 10);
    });
}
