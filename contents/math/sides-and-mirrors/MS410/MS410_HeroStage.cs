namespace Tovana.Contents.Math.MS410;

/// <summary>Shapes play hide-and-seek. A hexagon comes out from behind a bush, and a circle rolls along.</summary>
public sealed class MS410_HeroStage : HeroStage
{
    private const float HopSeconds = 0.5f, RollSeconds = 1, RollWay = 360;

    /// <summary>Seen from here the circle has room to roll, and is larger than with all the others.</summary>
    private static readonly CameraStop s_besideCircle = new(new(300, -140), 400);

    /// <summary>What the hexagon hides behind, and where it hops from there.</summary>
    public Node bush = null!;
    public Vector2 playground;

    public LivingShape circle = null!;

    private ClickableObject _bushTouch = null!, _shapeTouch = null!, _circleTouch = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _bushTouch = Offer(bush);
        _circleTouch = Offer(circle.Node);
        _shapeTouch = Offer(shape.Node);
        _shapeTouch.Enabled = _circleTouch.Enabled = false;
        circle.Figure.State.Set(0, "sleep", loop: true);
    }

    protected override async Task Run()
    {
        // Whoever sees its tip may touch that, too.
        await Ask([bush, .. lights.All], MS410_SoundKey.kr_ms410_na4_01);
        _bushTouch.Enabled = false;
        await ComeOut();
        _shapeTouch.Enabled = true;
        await AskAndShow([shape.Node, .. lights.All], MS410_SoundKey.kr_ms410_na4_03);
        // The view goes near while her corners light up.
        await Task.WhenAll(GoTo(shape), Count(lights.Corners));
        await Say(MS410_SoundKey.kr_ms410_na4_04);
        lights.Darken();
        await AskAndShow(lights.Sides, MS410_SoundKey.kr_ms410_na4_05);
        await Count(lights.Sides);
        await Say(MS410_SoundKey.kr_ms410_na4_06);
        lights.Darken();
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.d0262_04_smalldown);
        shape.Figure.State.PlayOnce("clear", then: "smile");
        Burst(shape.Node);
        await Say(MS410_SoundKey.kr_ms410_fch7_01);
        await GoBack(s_besideCircle);
        // Now the other one is meant.
        Edge.Enabled = false;
        foreach (var part in lights.All.Append(shape.Node))
            part.Get<ClickableObject>()!.Enabled = false;
        _circleTouch.Enabled = true;
        circle.AddBrightEdge();
        await AskAndShow([circle.Node], MS410_SoundKey.kr_ms410_na4_07);
        await Roll();
        await GoBack();
        await NameAll();
        await Pause(1);
        CompleteStage();
    }

    private async Task ComeOut()
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mn417_touchon_3);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.C0562_pop_up_object_2);
        bush.ShakePlace(new(16, 0));
        shape.Figure.SortingOrder += 20;
        shape.Node.JumpTo(playground, 260, HopSeconds);
        shape.Figure.State.PlayOnce("greeting");
        await Say(MS410_SoundKey.kr_ms410_na4_02);
    }

    private async Task Roll()
    {
        var home = circle.Node.LocalPosition;
        circle.Figure.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(MS410_SoundKey.c0261_01_slideup01_02);
        var (radius, away) = (circle.Area.Width / 2, home - new Vector3(RollWay, 0, 0));
        circle.Node.Roll(-radius, Route.Straight(away), RollSeconds).Ease(Ease.InOutSine);
        await Pause(RollSeconds);
        circle.Node.Roll(radius, Route.Straight(home), RollSeconds).Ease(Ease.InOutSine);
        await Pause(RollSeconds);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.C0562_pop_up_object_2);
        var light = EdgeLight.Add(circle);
        light.Shine(true);
        await Say(MS410_SoundKey.kr_ms410_na4_08);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.d0262_04_smalldown);
        light.Shine(false);
        Burst(circle.Node);
        circle.Figure.State.Set(0, "smile", loop: true);
        await Say(MS410_SoundKey.kr_ms410_po_01);
    }
}
