namespace Tovana.Stock.Tests;

public sealed class BackdropTests
{
    private const float Scale = 0.25f;

    public static TheoryData<string> Names => [.. Backdrops.All.Select(static place => place.Name)];

    [Theory, MemberData(nameof(Names))]
    public void EdgesFitTogetherAndNothingCoversTheMiddle(string name)
    {
        var place = Backdrops.Find(name)!;
        foreach (var character in new[] { default, new(1, true, 1, View.Mountains, 1), new(2, false, 2, View.Hills, 2), new Character(3, true, 3, View.Woods, 3) })
        {
            using var whole = place.As(character).ToPicture().ToTexture(Scale);
            var apart = Enumerable.Range(0, whole.Height).Where(y => Difference(whole.GetPixel(0, y), whole.GetPixel(whole.Width - 1, y)) > 0.12f).ToArray();
            Assert.True(apart.Length < 4, $"The edges of {character} differ at the heights {string.Join(", ", apart.Select(y => (y / Scale) - 540))}.");
            Assert.Equal(1, whole.GetPixel(whole.Width / 2, whole.Height / 2).A);
        }

        if (place.Layers[^1] is not { } front)
            return;
        using var before = front.ToTexture(Scale);
        foreach (var at in new[] { Place.Left, Place.Middle, Place.Right }.Select(place.Where))
            for (var y = at.Bottom; y < at.Bottom + 300; y += 20)
                Assert.Equal(0, before.GetPixel((int)((at.Center.X + 1200) * Scale), (int)((y + 540) * Scale)).A);
    }

    /// <summary>Lectures hide the sun, or let beams fall from it: it stands elsewhere at another hour, in the evening, and where a place is seen from its other side.</summary>
    [Theory]
    [InlineData("meadow"), InlineData("sea"), InlineData("sky")]
    public void APlaceTellsWhereItsSunIsSeen(string name)
    {
        foreach (var place in new[] { default, new(1, true, 1, View.Mountains, 1), new Character(2, false, 2, View.Hills, 2) }.Select(Backdrops.Find(name)!.As))
        {
            using var whole = place.ToPicture().ToTexture(Scale);
            var sun = Assert.NotNull(place.Sun);
            Assert.True(Difference(Color.Rgb(0xFFDE73), whole.GetPixel((int)((sun.X + 1200) * Scale), (int)((sun.Y + 540) * Scale))) < 0.05f, $"No sun at {sun}.");
        }
        Assert.Null(Backdrops.Find(name)!.At(Daytime.Night).Sun);
    }

    [Theory]
    [InlineData(0), InlineData(1500), InlineData(2400), InlineData(100_001), InlineData(-900)]
    public void APlacePassesByWithoutAnEnd(float way)
    {
        using var game = new Game();
        using var here = game.Enter();
        new Node("camera").Add<Camera>();
        Backdrops.Meadow.AddTo(new Node("stage")).Way = way;
        game.Step();
        using var picture = game.Screen.TakePicture(108);
        for (var x = 0; x < picture.Width; x++)
            Assert.True(picture.GetPixel(x, 10).G > 0.3f, $"Nothing is drawn at {x}.");
    }

    [Fact]
    public void WhatStandsAtAPlaceIsPutThereWhenSomebodySeesItInEverySeason()
    {
        using var game = new Game();
        using var here = game.Enter();
        var things = new List<string>();
        var orchard = Backdrops.Orchard.With(place => things.Add(place.Parent!.Name));
        Backdrops.Orchard.In(Season.Winter).AddTo(new Node("bare"));
        var stage = new Node("stage", active: false);
        orchard.In(Season.Winter).At(Daytime.Night).AddTo(stage);
        Assert.Empty(things);
        stage.IsSwitchedOn = true;
        Assert.Equal(["stage"], things);
    }

    /// <summary>Half-way every point lies between day and night: nothing that a hill covers shines through it.</summary>
    [Theory]
    [InlineData(false, false), InlineData(true, false), InlineData(false, true)]
    public void ADayFadesIntoNight(bool isOnItsWay, bool follows)
    {
        using var game = new Game();
        using var here = game.Enter();
        new Node("camera").Add<Camera>();
        var land = Backdrops.Meadow.AddTo(new Node("stage")).FadesInto(Daytime.Night);
        if (isOnItsWay)
            land.Way = 700;
        if (follows)
            land.Follow();
        using Texture day = Look(0), between = Look(0.5f), night = Look(1);
        var wrong = 0;
        for (var x = 0; x < day.Width; x++)
            for (var y = 0; y < day.Height; y++)
            {
                Assert.True(night.GetPixel(x, y).R < 0.99f || day.GetPixel(x, y) != night.GetPixel(x, y), $"It is still day at {x}, {y}.");
                if (Difference(Color.Lerp(day.GetPixel(x, y), night.GetPixel(x, y), 0.5f), between.GetPixel(x, y)) > 0.05f)
                    wrong++;
            }
        // Soft edges are the only exception.
        Assert.InRange(wrong, 0, day.Width * day.Height / 25);

        Texture Look(float dusk)
        {
            land.Dusk = dusk;
            game.Step();
            return game.Screen.TakePicture(108);
        }
    }

    [Fact]
    public void AMissingPlaceIsNamedWithThoseThatThereAre()
    {
        var error = Assert.Throws<ArgumentException>(() => Backdrops.Meadow.Where(Place.Shelf));
        Assert.Contains("Ground, Left, Middle", error.Message, StringComparison.Ordinal);
    }

    private static float Difference(Color a, Color b) => MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B);
}
