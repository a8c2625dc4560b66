using Tovana.Common.Utils;

namespace Tovana.Lobby.Tests;

/// <summary>The pictures that a child has made.</summary>
public sealed class CourseWorkTests : RunningLobby
{
    private IReadOnlyList<CourseWorkInfoNTexture2DPair> Works => Home!.ViewManager.View<MyPageView>().CourseWorks.Texture2DPairList;

    [Theory]
    [InlineData("지훈", "이가"), InlineData("미나", "가"), InlineData("Robot7", "이가"), InlineData("Robot2", "가"), InlineData("", "")]
    [InlineData("Adele", "이가"), InlineData("Jane", "이가"), InlineData("Pat", "이가"), InlineData("Ming", "이가"), InlineData("TOM", "이가")]
    [InlineData("Emily", "가"), InlineData("Peter", "가"), InlineData("Mike", "가"), InlineData("Sarah", "가"), InlineData("David", "가"), InlineData("René", "가"), InlineData("e", "가")]
    public void AKoreanNameIsFollowedByItsParticle(string name, string particle) => Assert.Equal(particle, CourseWorkWords.GetNicknamePostposition(name));

    [Fact]
    public void ItsSubjectStandsBesideAPictureInTheChosenLanguage() => Assert.All(LectureCatalogue.Lectures.Select(static lecture => lecture.Subject).Distinct(), subject =>
        Assert.EndsWith(Game.Locales.Text($"SubjectName{subject}"), CourseWorkWords.GetSubjectText(new() { subject = subject.ToKo() }), StringComparison.Ordinal));

    /// <summary>
    /// A picture goes only when a grown-up wants it, and the child's record has let it go. Back closes first the question, then the picture.
    /// </summary>
    [Fact]
    public void OnlyGrownUpsThrowAPictureAway()
    {
        OpenHome();
        Assert.True(Make() && Make());
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.CourseWorkList);
        Until(() => Works.Count == 2);
        Step(0.5f);
        Tap("Work");
        Tap("Bin");
        Home.OnBackButtonClick();
        Home.OnBackButtonClick();
        Assert.Equal(HomeViewType.CourseWorkList, Data.homeDataInfo.homeViewType);
        Step(0.5f);
        Tap("Work");
        Tap("Bin");
        Tap("bin");
        Step(1);
        Assert.Equal(2, Family.Works.Of(1, null).Count);
        AnswerAsAGrownUp();
        Step(1);
        Assert.Single(Works);
        Assert.Single(Family.Works.Of(1, null));

        // Somebody else was quicker: there is nothing to delete, and nothing pretends that there was.
        Assert.True(Family.Works.Delete(Works[0].courseWorkInfo.uniqueKey));
        Tap("Work");
        Tap("Bin");
        Tap("bin");
        AnswerAsAGrownUp();
        Step(1);
        Assert.Single(Works);
        Failures.RemoveAll(static line => line.Contains("DeleteCourseWork", StringComparison.Ordinal));
    }

    /// <summary>Whoever likes the green button touches it again and again.</summary>
    [Fact]
    public void APictureIsSavedOnce()
    {
        OpenHome();
        Assert.True(Make());
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.CourseWorkList);
        Until(() => Works.Count == 1);
        Step(0.5f);
        Tap("Work");
        for (var i = 0; i < 2; i++)
        {
            Tap("Save");
            Step(3);
        }
        Assert.Single(Game.Album.List(""));
    }

    /// <summary>In a year there are hundreds of them.</summary>
    [Fact]
    public void OnlyPicturesThatOneSeesAreInMemory()
    {
        const int Made = 30, MostSeen = 15;
        OpenHome();
        Assert.True(Enumerable.Range(0, Made).All(_ => Make()));
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.CourseWorkList);
        Until(() => Works.Count == Made && Works[0].texture2D is not null);
        var first = Works[0].texture2D!;
        Look(isFirst: true);
        Game.Scenes.FindAll<ScrollView>().Single(static scroll => scroll.Content.Node.Find<CourseWorkCard>() is not null && scroll.Node.FindAbove<CourseWorkView>() is not null).Position = Vector2.Zero;
        Until(() => Works[^1].texture2D is not null);
        Look(isFirst: false);
        Assert.False(first.IsAlive);

        // The child's page shows the latest again.
        Home.ViewManager.homeDataInfo.OnNext(HomeViewType.MyPage);
        Until(() => Works[0].texture2D is not null);
        Step(0.5f);
        Assert.Equal(3, Works.Count(static work => work.texture2D is not null));

        void Look(bool isFirst)
        {
            Step(1);
            Assert.InRange(Works.Count(static work => work.texture2D is not null), 3, MostSeen);
            Assert.Equal((isFirst, !isFirst), (Works[0].texture2D is not null, Works[^1].texture2D is not null));
        }
    }

    private bool Make() => Family.Works.Add(1, "curriculum", Data.CurriculumListDataInfo!.GetLectures().First().id, Convert.ToBase64String(Game.Screen.TakePicture(90).ToJpeg()));
}
