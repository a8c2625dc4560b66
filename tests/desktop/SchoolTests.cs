using System.Diagnostics;
using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Desktop.Host;

namespace Tovana.Desktop.Tests;

/// <summary>What a server would be asked, answered from the data folder.</summary>
public sealed class SchoolTests : FamilyOnDisk
{
    [Theory]
    [InlineData("GET", "/v1/school/curriculum?kidId=1&version=c15", "", "\"round\":1")]
    [InlineData("GET", "/v1/school/curriculum?kidId=-1&version=c15&level=SIX_TO_SEVEN", "", "\"round\":1")]
    [InlineData("GET", "/v3/school/overall?kidId=1&version=c15", "", "\"level\":\"SCHOOL_COURSE\"")]
    [InlineData("GET", "/v1/school/curation?kidId=1&level=FOUR_TO_FIVE", "", "\"nextCourseCode\":\"")]
    [InlineData("POST", "/v1/school/overall/176/progress?kidId=1", Finished, "")]
    [InlineData("POST", "/v1/school/overall/176/progress?kidId=1", "{", null)]
    [InlineData("POST", "/v1/school/overall/99999/progress?kidId=1", Finished, null)]
    [InlineData("POST", "/v1/school/overall/176/progress?kidId=7", Finished, null)]
    [InlineData("PUT", "/v1/school/kids/1/intro", "{}", "")]
    [InlineData("PUT", "/v1/school/kids/1/upgrade?level=SIX_TO_SEVEN", "", "\"current\":{\"title\":\"2단계\",\"code\":\"SIX_TO_SEVEN\"}")]
    [InlineData("PUT", "/v1/school/kids/1/upgrade?level=", "", null)]
    [InlineData("POST", "/v1/school/bookmark?courseId=176&kidId=1", "", "")]
    [InlineData("PUT", "/v1/school/bookmark?courseId=176&kidId=1", "", "")]
    [InlineData("GET", "/v1/school/bookmark/1", "", "[]")]
    [InlineData("POST", "/v1/school/overall/176/courseWork?fileType=jpg&kidId=1", "bm8gcGljdHVyZQ==", null)]
    [InlineData("GET", "/v1/school/courseWork/1", "", "[]")]
    [InlineData("GET", "/global/school/v1/user/agree?installKey=x", "", "N")]
    [InlineData("GET", "/v1/school/kids/../../secret", "", null)]
    public void EveryRequestHasItsAnswer(string method, string path, string body, string? answer)
    {
        var given = Ask(method, path, body);
        if (answer is null)
            Assert.Null(given);
        else
            Assert.Contains(answer, given);
    }

    [Fact]
    public void PicturesAndFavouritesGoWithTheChildWhoMadeThem()
    {
        var sister = Family.Create("Mina", "VEZEZ", KidLevel.FourAge);
        using var picture = new Texture(2, 2, new Pixel[4]);

        Assert.Equal("", Ask("POST", $"/v1/school/curriculum/176/courseWork?fileType=jpg&kidId={sister.Id}", Convert.ToBase64String(picture.ToJpeg())));
        Assert.Equal("", Ask("POST", $"/v1/school/bookmark?courseId=192&kidId={sister.Id}"));
        Assert.Equal("""["MN403"]""", Ask("GET", $"/v1/school/bookmark/{sister.Id}"));
        var work = Assert.Single(Json.Read<CourseWorkInfo[]>(Ask("GET", $"/v1/school/courseWork/{sister.Id}?type=curriculum")!)!);
        Assert.True(Game.Files.Exists(work.imagePath!.Split(':')[1]));
        Assert.Equal("[]", Ask("GET", $"/v1/school/courseWork/{sister.Id}?type=overall"));

        Family.Remove(sister.Id);
        Assert.False(Game.Files.Exists(work.imagePath.Split(':')[1]));
        Assert.Null(Ask("GET", $"/v1/school/bookmark/{sister.Id}"));
        // Also the last child's record can be deleted; a guest plays then.
        Family.Remove(1);
        Assert.Equal([3], Family.Children.Select(static child => child.Id));
        Assert.Empty(Family.LastPlayed(3, 10));
        Assert.Equal(4, Family.Create("Tom", "DOZO", KidLevel.SixAge).Id);
    }

    /// <summary>The app sends a record again when it didn't hear that it had arrived.</summary>
    [Fact]
    public void APlayCountsOnceAtItsOwnTimeHoweverLateItComes()
    {
        const string Record = """{"isCompleted":true,"end":"2026-01-02T18:30:00.000Z","stages":[{"step":1,"end":"2026-01-02T18:29:00.000Z"},{"step":2}]}""";
        Assert.Equal("", Ask("POST", "/v1/school/curriculum/176/progress?kidId=1", Record));
        Restart();
        Assert.Equal("", Ask("POST", "/v1/school/curriculum/176/progress?kidId=1", Record));
        var play = Assert.Single(Family.LastPlayed(1, 10));
        Assert.Equal(new DateTime(2026, 1, 2, 18, 30, 0), play.Time);
        // The other stage was left.
        Assert.Equal(1, play.Stars);
        Assert.Contains("\"completedDate\":\"2026-01-02T18:30:00\"", Ask("GET", "/v1/school/curriculum?kidId=1&version=c15"));
    }

    [Fact]
    public void WithoutRoomOnTheDiskTheChildGoesOnAndTheNextSaveBringsAllAlong()
    {
        var full = Game.Files.PathOf($"children/1/played/{Game.Clock.Now:yyyy-MM}.json");
        Directory.CreateDirectory(full);
        Assert.Null(Ask("POST", "/v1/school/overall/176/progress?kidId=1", Finished));
        Assert.Single(Family.LastPlayed(1, 10));
        Directory.Delete(full);
        Assert.Equal("", Ask("POST", "/v1/school/overall/192/progress?kidId=1", Finished));
        Restart();
        Assert.Equal(2, Family.LastPlayed(1, 10).Count);
    }

    [Fact]
    public void AChildIsThereEvenWhenNothingCanBeSaved()
    {
        File.Delete(Game.Files.PathOf("family.json"));
        File.Delete(Game.Files.PathOf("family.json.copy"));
        Directory.CreateDirectory(Game.Files.PathOf("family.json.copy"));
        Restart();
        Assert.Equal([Family.Chosen], Family.Children);
        Assert.Throws<IOException>(() => Family.Create("Tom", "DOZO", KidLevel.SixAge));
        Assert.Single(Family.Children);
    }

    [Fact]
    public void WhenTheFamilysFileIsLostItsChildrenStillHaveWhatTheyPlayed()
    {
        var sister = Family.Create("Mina", "VEZEZ", KidLevel.FourAge);
        Ask("POST", $"/v1/school/overall/176/progress?kidId={sister.Id}", Finished);
        Game.Files.Write("family.json", "{");
        Game.Files.Write("family.json.copy", "");
        Restart();
        Assert.Equal("MN401", Assert.Single(Family.LastPlayed(sister.Id, 10)).CourseCode);
        Assert.Equal(sister.Id, Family.Chosen.Id);
        Assert.Equal(sister.Id + 1, Family.Create("Tom", "DOZO", KidLevel.SixAge).Id);
    }

    [Fact]
    public void AFileThatSomebodyEditedStillHasAFamily()
    {
        Family.Create("Mina", "VEZEZ", KidLevel.FourAge);
        Game.Files.Write("family.json", Game.Files.ReadText("family.json")!.Replace("\"Chosen\":1", "\"Chosen\":9", StringComparison.Ordinal).Replace("\"LastId\":2", "\"LastId\":0", StringComparison.Ordinal));
        Restart();
        Assert.Equal(1, Family.Chosen.Id);
        Assert.Equal(3, Family.Create("Tom", "DOZO", KidLevel.SixAge).Id);
        foreach (var hole in new[] { "{\"Children\":null}", "{\"Children\":[null]}" })
        {
            Game.Files.Write("family.json", hole);
            Restart();
            Assert.Equal(3, Family.Children.Count);
        }
    }

    [Fact]
    public void WhenTheListOfPicturesIsLostNewOnesTakeNothingsPlace()
    {
        const string Path = "/v1/school/curriculum/176/courseWork?fileType=jpg&kidId=1";
        using var picture = new Texture(2, 2, new Pixel[4]);
        Assert.Equal("", Ask("POST", Path, Convert.ToBase64String(picture.ToJpeg())));
        var old = Game.Files.Read("works/1.jpg");
        Game.Files.Write("works/works.json", "{");
        Game.Files.Write("works/works.json.copy", "");
        Restart();
        using var other = new Texture(4, 4, new Pixel[16]);
        Assert.Equal("", Ask("POST", Path, Convert.ToBase64String(other.ToJpeg())));
        Assert.Equal(old, Game.Files.Read("works/1.jpg"));
        Assert.True(Game.Files.Exists("works/2.jpg"));
    }

    /// <summary>The oldest plays are in one file, the others in one for each month.</summary>
    [Fact]
    public void APlayIsWrittenToItsMonthAndAllAreRead()
    {
        Game.Files.Write("children/1/played.json", Json.Write(new[] { new Play("curriculum", 176, new DateTime(2025, 1, 1), new() { isCompleted = true }) }));
        foreach (var month in new[] { 2, 3, 3 })
            Assert.Equal("", Ask("POST", "/v1/school/overall/192/progress?kidId=1", $$"""{"isCompleted":true,"end":"2026-0{{month}}-02T18:30:{{Family.LastPlayed(1, 10).Count}}0.000Z"}"""));
        Restart();
        Assert.Equal(["MN403", "MN403", "MN403", "MN401"], Family.LastPlayed(1, 10).Select(static play => play.CourseCode));
        Assert.Equal(["2026-02.json", "2026-02.json.copy", "2026-03.json", "2026-03.json.copy"], Game.Files.List("children/1/played"));
    }

    [Fact]
    public void OnlyOneWindowHasTheFolder()
    {
        Assert.True(FolderLock.TryTake(Game.Files.DataFolder, out var first));
        Assert.False(FolderLock.TryTake(Game.Files.DataFolder, out _));
        first!.Dispose();
        Assert.True(FolderLock.TryTake(Game.Files.DataFolder, out var next));
        next!.Dispose();
    }

    /// <summary>Somebody else may read the lock at just that moment. Then there is no other window, and this one opens.</summary>
    [Fact]
    public void AStartWaitsForALockThatNoWindowHas()
    {
        Assert.True(FolderLock.TryTake(Game.Files.DataFolder, out var reader));
        var reading = new Thread(() =>
        {
            SpinWait.SpinUntil(static () => false, 200);
            reader!.Dispose();
        });
        reading.Start();
        Assert.True(SecondStart.IsFirst(Game.Files.DataFolder, out var taken));
        Assert.NotNull(taken);
        taken.Dispose();
        reading.Join();
    }

    [Fact]
    public void ASecondStartIsHeardByTheFirst()
    {
        Assert.True(SecondStart.IsFirst(Game.Files.DataFolder, out var taken));
        using var first = taken;
        using var heard = new SemaphoreSlim(0);
        using (new SecondStart(Game.Files.DataFolder, _ => heard.Release()))
            for (var i = 0; i < 2; i++)
            {
                Assert.False(SecondStart.IsFirst(Game.Files.DataFolder, out _));
                Assert.True(heard.Wait(60_000, TestContext.Current.CancellationToken));
            }
        Assert.Equal(0, heard.CurrentCount);
        // Where nobody may be, the window doesn't wait for long.
        var watch = Stopwatch.StartNew();
        Assert.False(SecondStart.Tell(Game.Files.DataFolder + "-of-nobody"));
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 4);
    }

    [Fact]
    public void ALectureThatTheCatalogueNoLongerHasIsPassedOver()
    {
        Game.Files.Write("children/1/played.json", Json.Write(new[] { new Play("curriculum", 99999, Game.Clock.Now, new ContentProgress { isCompleted = true }) }));
        Assert.Empty(Family.LastPlayed(1, 10));
        Assert.Contains("\"round\":1", Ask("GET", "/v1/school/curriculum?kidId=1&version=c15"));
    }

    [Fact]
    public void ListsAreThereAtOnceAfterAYearOfPlay()
    {
        for (var kid = 2; kid <= 4; kid++)
            Family.Create($"{kid}", "BIMO", KidLevel.FourAge);
        StageProgress[] stages = [.. Enumerable.Range(1, 5).Select(static step => new StageProgress { step = step, start = TimeStamp.Now, end = TimeStamp.Now, duration = 40 })];
        var plays = Enumerable.Range(0, 750).Select(i => new Play("curriculum", 100 + (i % 615), new DateTime(2026, 1, 1).AddHours(i * 11), new() { isCompleted = true, stages = stages })).ToList();
        for (var kid = 1; kid <= 4; kid++)
            Game.Files.Write($"children/{kid}/played.json", Json.Write(plays));

        // Once is enough: the first try only warms up, and others may be busy on this computer.
        Assert.Contains(Enumerable.Range(0, 40).Select(_ => TimeLists()), static time => time < 500);
    }

    /// <summary>The time in which a fresh start makes the lists of a child who has played.</summary>
    private double TimeLists()
    {
        Restart();
        var watch = Stopwatch.StartNew();
        Assert.Contains("\"isCompleted\":true", Ask("GET", "/v1/school/curriculum?kidId=4&version=c15"));
        Assert.Contains("\"isCompleted\":true", Ask("GET", "/v3/school/overall?kidId=4&version=c15"));
        return watch.Elapsed.TotalMilliseconds;
    }
}
