namespace Tovana.Engine.Tests;

/// <summary>Pictures as pixels.</summary>
public sealed class TextureTests : PictureTests
{
    [Fact]
    public void APictureThatGrowsIsDrawnOnceForEachDoublingAndNeverBlurred()
    {
        using var surface = new BitmapSurface(192, 108);
        Game.Screen.Surface = surface;
        var drawn = 0;
        var box = Box(Color.White);
        box.Sprite = new Sprite(Picture.Draw("counted", 100, 100, _ => drawn++));
        Run(1);
        Assert.Equal(1, drawn);

        box.Node.ScaleTo(8, 0.5f);
        Run(0.45f);
        Assert.InRange(drawn, 3, 5);

        Run(1);
        var atRest = drawn;
        Run(1);
        Assert.InRange(atRest, 4, 6);
        Assert.Equal(atRest, drawn);
    }

    [Fact]
    public void ALargePictureThatGrowsNeverLeavesAndEndsSharp()
    {
        using var surface = new BitmapSurface(1920, 1080);
        Game.Screen.Surface = surface;
        var box = Box(Color.White);
        box.Sprite = new Sprite(Picture.Draw("striped", 1000, 1000, static painter =>
        {
            painter.Fill(Shape.Box(new(-500, -500, 1000, 1000)), Red);
            for (var x = -500; x < 500; x += 2)
                painter.Fill(Shape.Box(new(x, -500, 1, 1000)), Green);
        }));
        box.Node.LocalScale = new(0.5f, 0.5f, 1);
        Run(0.2f);

        box.Node.ScaleTo(1, 0.5f);
        for (var frame = 0; frame < 30; frame++)
        {
            Game.Step();
            Assert.Equal(1, Shown().Left.R + Shown().Left.G, 0.1f);
        }
        Run(0.2f);
        Assert.Equal((Green, Red), Shown());

        (Color Left, Color Right) Shown()
        {
            using var picture = surface.Capture();
            return (picture.GetPixel(960, 540), picture.GetPixel(961, 540));
        }
    }

    [Fact]
    public void SpritesWaitForTheirAtlasAndTheAppIsAskedForIt()
    {
        var asked = new List<string>();
        Game.Atlases.Needed += (name, answer) =>
        {
            asked.Add(name);
            if (name == "ready")
                answer(new SpriteAtlas(name, Named("apple")));
        };
        SpriteRenderer now = Box(Red), later = Box(Red), gone = Box(Red);
        now.Show("ready", "apple");
        later.Show("late", "pear");
        gone.Show("late", "pear");
        gone.Node.Destroy();
        Game.Step();
        Assert.Equal(("apple", "plain"), (now.Sprite?.Name, later.Sprite?.Name));

        Game.Atlases.Add(new SpriteAtlas("late", Named("pear")));
        Assert.Equal("pear", later.Sprite?.Name);
        Assert.Equal(["ready", "late", "late"], asked);

        static Sprite Named(string name) => new(Plain(10).Picture!) { Name = name };
    }

    [Fact]
    public void ChangedPixelsShowAtOnceAndComeBackAsTheyWere()
    {
        Pixel red = new(255, 0, 0), green = new(0, 255, 0), faint = new(10, 200, 30, 128), none = default;
        using var texture = new Texture(2, 2, [red, green, green, faint]);
        Assert.Equal([red, green, green, faint], texture.GetPixels());
        var box = Box(Color.White);
        (box.Sprite, box.Node.LocalScale) = (new Sprite(texture), new Vector3(100));
        Assert.Equal((Red, Green), (ColorAt(-90, -90), ColorAt(90, -90)));

        texture.SetPixels([green, red, none, none]);
        Assert.Equal((Green, Red, Color.Black), (ColorAt(-90, -90), ColorAt(90, -90), ColorAt(90, 90)));
        Assert.Throws<ArgumentOutOfRangeException>(() => texture.SetPixels([red]));
    }

    [Fact]
    public void WhatIsPaintedStaysUntilItIsErased()
    {
        using var sheet = new BitmapSurface(100, 100);
        Box(Color.White).Sprite = new Sprite(sheet.Texture);
        sheet.Paint(static painter => painter.Fill(Shape.Circle(new Vector2(20, 30), 10), Red));
        sheet.Paint(static painter => painter.Fill(Shape.Circle(new Vector2(-20, 30), 10), Green));
        Assert.Equal((Red, Green), (ColorAt(20, 30), ColorAt(-20, 30)));

        sheet.Paint(static painter => painter.Erase(Shape.Circle(new Vector2(20, 30), 20)));
        Assert.Equal((Color.Black, Green), (ColorAt(20, 30), ColorAt(-20, 30)));

        sheet.Paint(static painter => painter.Erase(Shape.Circle(new Vector2(-20, 30), 10), Paint.Linear(new(-30, 0), new(-10, 0), Color.Black, Color.Clear)));
        Assert.True(ColorAt(-28, 30).G < 0.3f && ColorAt(-12, 30).G > 0.7f * Green.G);
    }

    [Theory]
    [InlineData(SpriteMode.Simple)]
    [InlineData(SpriteMode.Tiled)]
    public void AThingWhoseTextureIsGoneIsNotSeen(SpriteMode mode)
    {
        var texture = Plain(10).Picture!.ToTexture();
        var box = Box(Red);
        (box.Sprite, box.Mode) = (new Sprite(texture), mode);
        Assert.Equal(Red, ColorAt(0, 0));

        texture.Dispose();
        Assert.Equal(Color.Black, ColorAt(0, 0));
    }

    [Fact]
    public void PixelsSurviveTheirFile()
    {
        using var picture = Plain(10).Picture!.ToTexture();
        using var read = Texture.Decode(picture.ToPng());

        Assert.Equal(Color.White, read.GetPixel(5, 5));
        Assert.Throws<FormatException>(static () => Texture.Decode([1, 2, 3]));
    }
}
