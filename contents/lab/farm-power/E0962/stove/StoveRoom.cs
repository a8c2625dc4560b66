using Tovana.Contents.Exp.E0962.Scripts;

namespace Tovana.Contents.Exp.E0962;

/// <summary>Dodu's cold room in the winter, with a stove and a cart full of fuel.</summary>
internal static class StoveRoom
{
    public const int FlameOrder = 16;

    private const float Floor = -360, FuelSize = 0.42f, Coldest = 6, TeapotHeight = 150;
    private const int StoveOrder = 10, FuelOrder = 50;

    /// <summary>In the stove, from its foot.</summary>
    private static readonly Vector2[] s_inside = [new(0, 70), new(-100, 70), new(100, 70), new(-52, 130), new(52, 130)];

    /// <summary>On the stove, from its foot.</summary>
    private static readonly Vector2 s_teapot = new(0, StovePictures.Top + 62);

    /// <summary>On the cart, from its middle.</summary>
    private static readonly Vector2[] s_onCart = [new(-130, 20), new(0, 20), new(130, 20), new(-66, 92), new(66, 92), new(0, 164)];

    /// <summary>The cart full of fuel, for films.</summary>
    public static Picture FullCart { get; } = Picture.Draw("cart full of fuel", 520, 420, static p =>
    {
        p.Draw(StovePictures.Cart, Rect.Around(new(0, -100), StovePictures.Cart.Size));
        foreach (var (i, at) in s_onCart.Index())
            Lay(p, i, at - new Vector2(0, 100));
    });

    /// <summary>Where the stove stands, and where its pictures have their middle.</summary>
    private static readonly Vector2 s_stove = new(-40, Floor);

    public static Vector2 StoveMiddle => s_stove + StovePictures.Middle;

    /// <summary>The stove for films: empty and cold, or hot, with all its fuel.</summary>
    public static Picture Stove(bool isHot) => Picture.Draw($"stove in a film {isHot}", StovePictures.Front.Size.X, StovePictures.Front.Size.Y, p =>
    {
        var whole = Rect.Around(default, StovePictures.Front.Size);
        p.Draw(StovePictures.Inside, whole);
        foreach (var (i, at) in s_inside.Index().Where(_ => isHot))
        {
            Lay(p, i, at - StovePictures.Middle);
            p.Draw(Pictures.Get("fire"), Rect.Around(at - StovePictures.Middle + new Vector2(0, 70), new(130)));
        }
        p.Draw(StovePictures.Front, whole);
        if (isHot)
            p.Draw(StovePictures.Glow, whole);
        p.Draw(Pictures.Get("teapot"), Rect.Around(s_teapot - StovePictures.Middle, new(TeapotHeight)));
    });

    public static void Fill(E0962_Stage04 stage)
    {
        stage.records = 5;
        var node = stage.Node;
        Backdrops.Room.In(Season.Winter).At(Daytime.Evening).AddTo(node);
        var stove = new Node("stove", node) { LocalPosition = new(s_stove, 0) };
        stove.Picture(StovePictures.Inside, StovePictures.Middle, order: StoveOrder);
        stage.fire = Flame.Add(stove, new(0, 66), 110, StoveOrder + 1);
        stove.Picture(StovePictures.Front, StovePictures.Middle, order: FlameOrder + 10);
        stage.stoveRedImage = stove.Picture(StovePictures.Glow, StovePictures.Middle, order: FlameOrder + 11);
        stove.Picture(Pictures.Get("teapot"), s_teapot, TeapotHeight, FlameOrder + 12);
        stove.Area(new(460, 420), new(0, 190));
        stage.stoveArea = stove.Add<DropPlace>(static place => (place.Room, place.Spot, place.TakesAlong) = (s_inside.Length, static i => s_inside[i], true));
        stage.thermometer = node.Thermometer(new(290, 130), from: 0, to: 30, height: 330, order: 4);
        stage.thermometer.Degrees = Coldest;
        stage.farmer = node.Figure(Guests.Get("farmer"), new(-340, Floor + 10), order: 8, height: 430);
        stage.stoveArea.BelongsTo(stage.farmer.Node);
        stage.stoveArea.Aim = new("hands of the farmer", node) { LocalPosition = new(-310, Floor + 170, 0) };
        stage.friends = [node.Figure(Cast.Dodu, new(-480, Floor - 60), order: 30, height: 330), node.Figure(Cast.Bimo, new(-640, Floor - 90), order: 31, height: 330)];
        var cart = stage.CartTransform = new Node("cart", node) { LocalPosition = new(470, -440, 0) };
        cart.Picture(StovePictures.Cart, default, order: FuelOrder - 2);
        stage.places = s_onCart;
        stage.fuels = [.. s_onCart.Select((at, i) => Dung.Add(cart, at, i, FuelSize, FuelOrder + i, DungState.Fuel).Touchable().Node.Add<StoveFuel>())];
        stage.steam = node.Effect(Particles.Smoke with { Colors = [Color.White.WithAlpha(0.8f)], Speed = (50, 90), Size = (26, 60) }, order: FlameOrder + 13);
        stage.steam.Node.LocalPosition = new(20, Floor + StovePictures.Top + 90, 0);
        stage.particle_1 = node.Effect(Particles.Puff, order: 70);
        stage.particle_1.Node.LocalScale = new(0.4f, 0.4f, 1);
    }

    /// <summary>Paints a piece of fuel that lies there.</summary>
    private static void Lay(Painter p, int kind, Vector2 foot)
    {
        var fuel = Dung.Look(kind, DungState.Fuel);
        p.Draw(fuel, Rect.Around(foot + new Vector2(0, fuel.Size.Y * FuelSize / 2), fuel.Size * FuelSize));
    }
}
