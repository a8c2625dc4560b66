using Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;
using Tovana.Modules.Common.Selk;
using Tovana.Modules.Painting;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What a child has painted stands on clothes.</summary>
public sealed class PaintedClothesTests : RunningApp
{
    private readonly PatternTextureManager _patterns = new();
    private readonly PaintSurface _page;

    public PaintedClothesTests()
    {
        SceneBasics.Add();
        _page = new Node("stage").PaintSurface(default, new(600, 600), order: 1);
        _page.Brush = new(Colors.Red, 200);
        Step(0.1f);
        _patterns.Setup(_page);
    }

    /// <summary>A large dot in the upper right corner of the page shows how often the painting is there, and how it lies.</summary>
    [Theory]
    [InlineData(EPatternType.Center, false, new[] { 500, 500 }, new[] { 100, 100, 300, 300 })]
    [InlineData(EPatternType.Repeat, false, new[] { 167, 167, 567, 167, 367, 567 }, new[] { 33, 33, 433, 433 })]
    [InlineData(EPatternType.Smallrepeat, false, new[] { 83, 83, 583, 583 }, new[] { 17, 17, 517, 517 })]
    [InlineData(EPatternType.Rotate, false, new[] { 83, 83, 183, 17, 217, 17, 317, 83 }, new[] { 17, 17, 183, 83 })]
    [InlineData(EPatternType.Repeat, true, new[] { 250, 550, 550, 250 }, new[] { 250, 250, 550, 550 })]
    [InlineData(EPatternType.Smallrepeat, true, new[] { 400, 550, 250, 250, 550, 250 }, new[] { 550, 550 })]
    public void ThePaintingIsRepeated(EPatternType type, bool isSeenFromAfar, int[] painted, int[] free)
    {
        using var own = isSeenFromAfar ? new PatternTextureManager2() : new PatternTextureManager();
        own.Setup(_page);
        Tap(Middle + new Vector2(200, 200));
        own.Refresh();
        var cloth = own.GetPatternTexture(type)!;
        Assert.All(painted.Chunk(2), place => Assert.Equal(1, cloth.GetPixel(place[0], place[1]).A));
        Assert.All(free.Chunk(2), place => Assert.Equal(0, cloth.GetPixel(place[0], place[1]).A));
    }

    [Fact]
    public void ClothesTakeAColourAndAPatternButKeepTheirOutlines()
    {
        var skirt = new Attachment("skirt", new Sprite(Picture.Draw("skirt", 200, 200, static p =>
        {
            p.Fill(Shape.Box(new(-100, -100, 200, 200)), Colors.Ink);
            p.Fill(Shape.Box(new(-80, -80, 160, 160)), Color.White);
        })));
        var figure = new Node("model").Add<SkeletonRenderer>(static own => own.Data = Cast.Bimo);
        var skins = figure.Node.Add<PlavoCodingPaint_ModelSkinController>(own => own.clothesSkinInfos = new() { ["skirt"] = [new("skirt", skirt)], ["hat"] = [new("hat", skirt with { Name = "hat" })] });
        var model = figure.Node.Add<PlavoCodingPaint_ModelCustomizeController>(own => (own.modelSkinController, own.defaultClothesType, own.Patterns) = (skins, "skirt", _patterns));
        Tap(Middle + new Vector2(100, 100));
        model.OnRefreshPainting();
        model.SetPatternType(EPatternType.Center);
        model.SetColorType(EColorType.Green);
        AssertWorn("skirt", [(0.03f, 0.03f, Colors.Ink), (0.25f, 0.25f, new Color(0, 0.5f, 0)), (0.67f, 0.67f, Colors.Red)]);
        model.SetClothesType("hat");
        AssertWorn("hat", [(0.25f, 0.25f, new Color(0, 0.5f, 0)), (0.67f, 0.67f, Colors.Red)]);
        Assert.Null(figure.Skeleton.FindSlot("skirt")!.Attachment);
        // Nothing is left of it when the child has painted anew.
        model.OnRefreshPainting();
        AssertWorn("skirt", [(0.25f, 0.25f, Color.White), (0.67f, 0.67f, Color.White)]);
        _patterns.Dispose();

        void AssertWorn(string slot, (float X, float Y, Color Color)[] places)
        {
            var texture = figure.Skeleton.FindSlot(slot)!.Attachment!.Sprite!.Texture!;
            foreach (var (x, y, color) in places)
            {
                var seen = texture.GetPixel((int)(x * texture.Width), (int)(y * texture.Height));
                Assert.True(Vector3.Distance(new(seen.R, seen.G, seen.B), new(color.R, color.G, color.B)) < 0.03f, $"The {slot} is {seen} at ({x}, {y}).");
            }
        }
    }

    [Fact]
    public void SleevesAreDyedAlongAndGoWithTheirClothes()
    {
        var look = Guests.LookOf("lion");
        var figure = new Node("model").Add<SkeletonRenderer>(static own => own.Data = Guests.Get("lion"));
        var skins = figure.Node.Add<PlavoCodingPaint_ModelSkinController>(own => own.clothesSkinInfos = new() { ["coat"] = [new(Garments.Coat(look))], ["shirt"] = [new(Garments.Tshirt(look))] });
        var model = figure.Node.Add<PlavoCodingPaint_ModelCustomizeController>(own => (own.modelSkinController, own.defaultClothesType) = (skins, "coat"));
        model.ResetModel();
        model.SetColorType(EColorType.Violet);
        var (coat, dye) = (Arm(), PlavoCodingPaint_ModelCustomizeController.ColorTypeToColor(EColorType.Violet));
        Assert.Equal(dye.Darker(0.1f), coat.Sleeve);
        model.SetClothesType("shirt");
        Assert.Equal(coat.Sleeve, Arm().Sleeve);
        Assert.True(Arm().SleeveShare < coat.SleeveShare);

        Limb Arm() => Assert.IsType<Limb>(figure.Skeleton.FindSlot("armL")!.Attachment);
    }

    [Fact]
    public void WingsAndOneMoreThingStayWhenTheClothesChange()
    {
        var look = Guests.LookOf("fairy");
        var figure = new Node("model").Add<SkeletonRenderer>(static own => own.Data = Guests.Get("fairy"));
        var skins = figure.Node.Add<PlavoCodingPaint_ModelSkinController>(own => own.clothesSkinInfos = new() { ["ice"] = [new(FairyDresses.Ice(look))], ["leaves"] = [new(FairyDresses.Leaves(look))] });
        var outfit = figure.Node.Add<Outfit>(own => (own.modelSkinController, own.defaultClothesType) = (skins, "ice"));
        outfit.ResetModel();
        var born = Worn("tail");
        var wings = new Attachment("tail", new Sprite(FairyWings.Butterfly));
        outfit.Change("tail", wings);
        outfit.PutOn(static fairy => fairy.Wear(Pictures.Get("crown")));
        outfit.SetClothesType("leaves");
        outfit.SetColorType(EColorType.Green);
        Assert.Same(wings, Worn("tail"));
        Assert.NotNull(Worn("hat"));
        // The next thing takes the place of the last one.
        outfit.PutOn(static fairy => fairy.Hold(Pictures.Get("magic wand")));
        Assert.Null(Worn("hat"));
        Assert.NotNull(Worn("held"));
        outfit.ResetModel();
        Assert.Same(born, Worn("tail"));
        Assert.Null(Worn("held"));

        Attachment? Worn(string slot) => figure.Skeleton.FindSlot(slot)!.Attachment;
    }
}
