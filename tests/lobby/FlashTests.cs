using Tovana.SchoolDebug.Looks;

namespace Tovana.Lobby.Tests;

/// <summary>More than three flashes a second on a large part of the screen can bring on a seizure, and some children touch wildly.</summary>
public sealed class FlashTests : RunningLobby
{
    private const int Seconds = 5, TouchesASecond = 8;

    /// <summary>At the outer edge of a card one finger opens the large picture and closes it in turn.</summary>
    [Fact]
    public void APictureThatTheChildHasMadeDoesNotFlash()
    {
        OpenHome();
        Assert.True(Family.Works.Add(1, "curriculum", Data.CurriculumListDataInfo!.GetLectures().First().id, Convert.ToBase64String(Game.Screen.TakePicture(90).ToJpeg())));
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.CourseWorkList);
        Until(() => Find("Work") is not null);
        Step(0.5f);
        var edge = Find("Work")!.Value - new Vector2(230, 0);
        Assert.True(TouchWildly(() => Find("Save") is not null, edge), "It never opened.");
    }

    /// <summary>Each hand has a subject, a part of it or an age of its own.</summary>
    [Theory]
    [InlineData("Math", "Coding"), InlineData("Operation", "Shape"), InlineData("FourAge", "SixAge")]
    public void NeitherDoTheCardsOfTheCatalogue(string one, string other)
    {
        EverythingIsBuilt();
        OpenHome(HomeViewType.HomeAllView);
        Step(1);
        var before = Shown();
        Assert.True(TouchWildly(() => Shown() != before, Find(one)!.Value, Find(other)!.Value), "They never changed.");

        static (string?, string?) Shown() => (Data.homeDataInfo.homeOverAllViewDataInfo!.level, Data.homeDataInfo.homeOverAllViewDataInfo.category);
    }

    /// <summary>Touches these places in turn. Nothing may flash; whether something has happened is the answer.</summary>
    private bool TouchWildly(Func<bool> happens, params Vector2[] places)
    {
        var (found, hasHappened) = (new HashSet<string>(), false);
        using var meter = new FlashMeter(Game);
        meter.Found += (_, what) => found.Add(what);
        for (var i = 0; i < Seconds * TouchesASecond; i++)
        {
            Game.Input.Tap(places[i % places.Length]).Forget();
            Step(1f / TouchesASecond);
            hasHappened |= happens();
        }
        Assert.Empty(found);
        return hasHappened;
    }
}
