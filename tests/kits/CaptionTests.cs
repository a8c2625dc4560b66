using Tovana.Modules.Common.Trovik;

namespace Tovana.Kits.Tests;

/// <summary>Captions come, give way to each other, and go.</summary>
public sealed class CaptionTests : GameTests
{
    private readonly List<string> _told = [];
    private readonly SubtitlePlayer _player;

    public CaptionTests() => _player = SubtitlePlayer.Add(new Node("captions"));

    private (string Sound, string Line) Seen => (TextOf(_player.sfxSubtitle), TextOf(_player.narrationSubtitle));

    [Fact]
    public void ANewCaptionTakesThePlaceOfTheOneBefore()
    {
        _player.PlaySFX("(a bell)", 10);
        var first = _player.PlayNarrationAsync("one", 2, () => _told.Add("one"));
        Run(1);
        _player.PlayNarration("two", 2, () => _told.Add("two"));
        Assert.Equal(("(a bell)", "two"), Seen);
        Run(0.9f);
        Assert.False(first.IsCompleted);
        Run(0.2f);
        Assert.True(first.IsCompletedSuccessfully);
        Assert.Equal("two", Seen.Line);
        Run(1);
        Assert.Equal(("(a bell)", ""), Seen);
        Assert.Equal(["two"], _told);
    }

    [Fact]
    public void WhoeverHearsOfTheEndCanShowTheNextOne()
    {
        _player.PlayNarration("one", onComplete: () => _player.PlayNarration("two"));
        Run(1.6f);
        Assert.Equal("two", Seen.Line);
        Run(1.5f);
        Assert.Equal("", Seen.Line);
    }

    [Fact]
    public async Task SwitchedOffNothingIsSeenAndNobodyWaits()
    {
        _player.narrationSubtitle.Enabled = false;
        Assert.True(_player.PlayNarrationAsync("one", 2, () => _told.Add("one")).IsCompletedSuccessfully);
        await Assert.ThrowsAsync<ArgumentOutOfRangeException>(() => _player.PlayNarrationAsync("one", 0));
        await Assert.ThrowsAsync<ArgumentException>(() => _player.PlaySFXAsync(""));
        Run(3);
        Assert.Equal(("", ""), Seen);
        Assert.Empty(_told);
    }

    private static string TextOf(Subtitle caption) => caption.Node.IsActive ? caption.subtitle.Text : "";
}
