/*
 * Checks that pictures are found by their names, by other names and by tags, that random picks
 * repeat with their seed, and that text is drawn with proper letters. Lookups go straight to
 * Pictures without a game. Picks and text need an entered game, and the text tests add the fonts
 * to it before they measure or draw.
 */
namespace Tovana.Stock.Tests;

public sealed class PictureTests
{
    [Theory]
    [InlineData("red apple"), InlineData("red-apple"), InlineData("RedApple")]
    public void PicturesAreFoundHoweverTheirNameIsWritten(string name) => Assert.Same(Pictures.RedApple, Pictures.Get(name));

    [Fact]
    public void AnUnknownNameFailsWithTheNearestOnes()
    {
        // One letter is missing, and the message has to offer the name that was meant.
        var error = Assert.Throws<KeyNotFoundException>(() => Pictures.Get("red aple"));
        Assert.Contains("red-apple", error.Message, StringComparison.Ordinal);
    }

    /// <summary>Whoever writes a lecture asks for things by the names that children use.</summary>
    [Theory]
    [InlineData("car", "automobile"), InlineData("Cake", "birthday-cake"), InlineData("trash can", "wastebasket")]
    public void PicturesAreFoundByWhatPeopleCallThem(string name, string picture)
    {
        Assert.True(Pictures.Has(name));
        // Both names must lead to the same drawing, so the everyday name is no more than another
        // way to it.
        Assert.Equal(Pictures.Drawing(picture), Pictures.Drawing(name));
    }

    [Fact]
    public void ThingsThatCodeDrawsAreFoundByNameAndAsLargeAsPictures()
    {
        // The longer side has to be exactly Pictures.Size, while the shorter one is free.
        Assert.All(Things.Named.Keys, static name => Assert.Equal(Pictures.Size, MathF.Max(Pictures.Get(name).Size.X, Pictures.Get(name).Size.Y)));
        // Tint has to give another object, not the one that Get hands to whoever asks for this
        // name.
        Assert.NotSame(Pictures.Get("watering can"), Pictures.Get("watering can").Tint(Colors.Red));
    }

    [Fact]
    public void EveryOtherNameLeadsToAPictureOfThePackage() => Assert.All(Pictures.OtherNames, static name => Assert.NotEmpty(Pictures.Drawing(name)));

    [Fact]
    public void EveryTagNamesPicturesThatExist() => Assert.All(Pictures.Tags, static tag => Assert.All(Pictures.Tagged(tag), static picture => Assert.NotNull(picture)));

    [Fact]
    public void PicksAreDifferentFromEachOtherAndTheSameForTheSameSeed()
    {
        // Two games with the same seed, one after the other. ToArray draws the names while the
        // game is still entered: the query is lazy and would otherwise run after it was disposed.
        string[][] picks = [.. Enumerable.Range(0, 2).Select(static _ =>
        {
            using var game = new Game(new GameOptions { Seed = 7 });
            using var here = game.Enter();
            return Pictures.Pick("fruit", 18).Select(static picture => picture.Name).ToArray();
        })];
        Assert.Equal(picks[0], picks[1]);
        Assert.Distinct(picks[0]);
        // A tag of two words narrows the choice: what is a red fruit must also be found under
        // "red" alone.
        Assert.All(Pictures.Tagged("red fruit"), static picture => Assert.Contains(picture, Pictures.Tagged("red")));
    }

    [Theory]
    [InlineData("Hello"), InlineData("안녕하세요"), InlineData("こんにちは"), InlineData("你好吗"), InlineData("請把蘋果"), InlineData("Ağaç ğış")]
    public void EveryLanguageHasItsLetters(string text)
    {
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        var label = new Node("label").Add<TextRenderer>(label => label.Text = text);
        // U+FFFF is never a character, so this label shows how wide a text of the same length gets
        // when its letters are unknown. A language without its letters would come out just as
        // wide.
        var unknown = new Node("unknown").Add<TextRenderer>(label => label.Text = new string('\uFFFF', text.Length));
        Assert.NotEqual(unknown.PreferredSize.X, label.PreferredSize.X);
        // Between 15 and 60 for each char: "Hello" may take 75 to 300.
        Assert.InRange(label.PreferredSize.X, text.Length * 15, text.Length * 60);
    }

    [Fact]
    public void LettersMadeOfPartsThatOverlapHaveNoNotches()
    {
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        // At size 140 the digit is larger than the picture. Alpha is added up along each of the
        // rows 30 to 54, and the sums, rounded to one decimal, must all be one number: a notch
        // would make its row smaller.
        using var one = Picture.Draw("one", 100, 100, static p => p.Text("1", new Rect(-50, -50, 100, 100), new TextStyle { Size = 140 })).ToTexture();
        // The stem is as wide in all these rows.
        Assert.Single(Enumerable.Range(30, 25).Select(y => MathF.Round(Enumerable.Range(0, 100).Sum(x => one.GetPixel(x, y).A), 1)).Distinct());
    }
}
