using Tovana.Common.Script.Manager.Pages;

namespace Tovana.App.Tests.Ui;

/// <summary>Children choose themselves; what concerns grown-ups lies behind their question.</summary>
public sealed class FamilyPageTests : RunningApp
{
    private readonly LocalFamily _family = new();

    private readonly List<Child?> _answers = [];

    private Node? PageNode => Game.Scenes.Named("Page");

    [Fact]
    public void AChildChoosesItselfAndOnlyAGrownUpAddsOne()
    {
        var tim = _family.Create("Tim", CurriculumCharacterType.DOZO, KidLevel.FourAge);
        Choose().Forget();
        Press("plus");
        PressLast("close");
        Press("plus");
        TypeAnswer();
        Assert.Equal(2, _family.Children.Count);
        Game.Input.Type("Lea");
        Step(0.1f);
        Press(CurriculumCharacterType.VEZEZ);
        Press(KidLevel.SixAge);
        Press("confirm");
        Assert.Equal(new Child(3, "Lea", CurriculumCharacterType.VEZEZ, KidLevel.SixAge), _family.Children[^1]);
        Assert.Equal((1, 0), (_family.Chosen.Id, _answers.Count));
        Press("Tim");
        Assert.Equal([tim], _answers);
        Step(1);
        Assert.Null(PageNode);
    }

    [Fact]
    public void AFullPageStaysAsItWasWhenNothingCanBeSaved()
    {
        while (_family.Children.Count < IFamily.MostChildren)
            _family.Create($"Child {_family.Children.Count}", CurriculumCharacterType.BIMO, KidLevel.FourAge);
        Game.Scenes.Find<EventSystem>()!.Node.DestroyNow();
        Choose().Forget();
        Assert.Null(Button("plus"));
        _family.IsRefusing = true;
        Press("Child 2");
        Assert.Equal((1, 0), (_family.Chosen.Id, _answers.Count));
        Press("confirm");
        Leave();
        Assert.Equal([null], _answers);
    }

    [Fact]
    public void ParentsRenameAndRemoveAChildAndSetTheLanguage()
    {
        _family.Create("Tim", CurriculumCharacterType.DOZO, KidLevel.FourAge);
        var closed = FamilyPages.OpenParents(_family);
        AnswerQuestion();
        Press("pencil");
        Game.Input.Type("\b\b\b\b유진");
        PressKey(Key.Enter);
        Assert.Equal("유진", _family.Chosen.Name);
        var languages = Game.Scenes.FindAll<Dropdown>().Single();
        languages.Value = languages.Options.IndexOf("한국어");
        Assert.Equal(("ko-KR", "ko-KR"), (_family.Settings.Language, Game.Locales.Selected.Value.Code));
        Press("Toggle");
        Assert.False(_family.Settings.HasMusic);

        Press("Tim");
        Press("play");
        Assert.Equal(("Tim", true), (_family.Chosen.Name, closed.IsCompleted));
        Step(0.5f);
        closed = FamilyPages.OpenParents(_family, isParentCheck: false);
        Game.Screen.FixAspect(4 / 3f);
        Step(0.1f);
        Press("pencil");
        Press("bin");
        Press("back");
        Assert.Equal(2, _family.Children.Count);
        Press("bin");
        PressLast("bin");
        Assert.Equal("유진", Assert.Single(_family.Children).Name);

        // The last child's record can be deleted, too; then a guest plays. The key for leaving goes back step by step.
        Press("pencil");
        Press("bin");
        PressLast("bin");
        Assert.Equal("Guest", Assert.Single(_family.Children).Name);
        Press("pencil");
        Leave();
        Assert.False(closed.IsCompleted);
        Leave();
        Assert.True(closed.IsCompleted);
    }

    /// <summary>The app may be open while summer time ends, or while a clock that was ahead is set right: what was played before lies in the future then.</summary>
    [Fact]
    public void WhatWasPlayedStandsThereWithTheTimeThatTheComputerShows()
    {
        var evening = new DateTime(2026, 10, 25, 23, 30, 0);
        Game.Clock.CatchUp(evening.AddHours(1));
        Game.Clock.CatchUp(evening, TimeSpan.FromSeconds(Game.Clock.RealTime));
        Tap(Middle);
        var (now, plays) = (TimeStamp.Read(TimeStamp.Now)!.Value, _family.Played[1] = []);
        foreach (var days in new[] { 0, -1, -3, -7, 3 })
            plays.Add(new("MN401", now.AddDays(days), 5, true));
        FamilyPages.OpenParents(_family, isParentCheck: false);
        Step(0.5f);
        Assert.Equal(["October 28, 23:30", "Today, 23:30", "Yesterday, 23:30", "Thursday, 23:30", "October 18, 23:30"],
            PageNode!.FindAll<TextGraphic>().Select(static line => line.Text).Where(static text => text.EndsWith(":30", StringComparison.Ordinal)));
    }

    [Fact]
    public void TheParentsPageFitsIntoAnUprightWindow()
    {
        FamilyPages.OpenParents(_family, isParentCheck: false);
        Game.Screen.SetWindow(500, 690);
        Step(0.5f);
        AssertWithinReach(PageNode!);
        Press("pencil");
        AssertWithinReach(PageNode!);
    }

    /// <summary>The key for leaving belongs to what lies on top.</summary>
    [Fact]
    public void TheLimitIsLeftBeforeTheParentsPage()
    {
        var closed = FamilyPages.OpenParents(_family, isParentCheck: false);
        Step(0.5f);
        Press(Game.Locales.Text("FamilyNoLimit"));
        var settings = Game.Scenes.Named("LockSettings")!;
        Assert.True(settings.IsActive);
        Leave();
        Assert.Equal((false, false), (settings.IsActive, closed.IsCompleted));
        Leave();
        Assert.True(closed.IsCompleted);
    }

    private async Task Choose() => _answers.Add(await FamilyPages.ChooseChild(_family));

    private void AnswerQuestion()
    {
        Step(0.5f);
        for (var i = 0; i < 2; i++)
            foreach (var key in GrownUp.Answer(Game))
                PressLast(key);
    }

    private void TypeAnswer()
    {
        for (var i = 0; i < 2; i++)
        {
            Game.Input.Type($"7\b{string.Concat(GrownUp.Answer(Game)[..^1])}");
            Step(0.1f);
            PressKey(Key.Enter);
        }
    }

    private void Leave() => PressKey(Key.Escape);

    private void PressKey(Key key)
    {
        Game.Input.Press(key);
        Step(0.1f);
        Game.Input.Release(key);
        Step(0.3f);
    }

    private Component? Button(string name) => Buttons(name).FirstOrDefault();

    private IEnumerable<Control> Buttons(string name) => PageNode!.FindAll<Control>(Among.Active).Where(control => control.Node.Name == name);

    private void Press(string name) => Press(Buttons(name).First());

    /// <summary>Presses the one that lies over the others of its name.</summary>
    private void PressLast(string name) => Press(Buttons(name).Last());

    private void Press(Control control)
    {
        var corners = control.Rect.WorldCorners;
        Tap(new Vector2(corners[0].X + corners[2].X, corners[0].Y + corners[2].Y) / 2);
        Step(0.5f);
    }
}
