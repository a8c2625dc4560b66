using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>Where a child gets its name, its face and its age; one that is there already can also be removed.</summary>
internal sealed class ChildForm(Page page, IFamily family, Child? child, Action done)
{
    private const int LongestName = 20;
    private const float FaceSize = 300, FaceRing = 14, ChoiceSize = 136, ChoiceStep = 164, RingWidth = 10, LevelWidth = 330, LevelStep = 360;

    private static readonly (string Code, string Text)[] s_levels =
        [(KidLevel.FourAge, "FamilyAgeFour"), (KidLevel.SixAge, "FamilyAgeSix"), (KidLevel.SchoolCourse, "FamilyAgeSchool")];

    // Nobody is called as guests are: who types gets a name of its own.
    private string _name = child is null || child.Name == page.Game.Locales.Text("DefaultProfileNickName") ? "" : child.Name;
    private string _picture = child?.Picture ?? FreePicture(family);
    private string _level = child?.Level ?? KidLevel.FourAge;

    private Locales Words => page.Game.Locales;

    /// <summary>The key of the words for an age.</summary>
    public static string TextOf(string level) => s_levels.First(one => one.Code == KidLevel.ToEKidLevel(level).ToKidLevel()).Text;

    public void Show() => page.Show(child?.Name ?? Words.Text("FamilyNewChild"), done, frame =>
    {
        frame.RingedPortrait(_picture, FaceSize, FaceRing, "Face").Place(new(0.5f), new(-420, 170));
        AddName(frame);
        AddFaces(frame);
        AddLevels(frame);
        frame.RoundButton(Icons.Confirm, Palette.Green, 200, Save).Place(new(0.5f, 0), new(0, 130), new(200));
        if (child is not null)
            frame.RoundButton(Icons.Bin, Palette.Red, 130, AskToRemove).Place(new(0, 0), new(110, 110), new(130));
    }, confirm: Save);

    private void AddName(UiRect frame)
    {
        frame.Text(Words.Text("FamilyName"), 40, UiNodes.Ink.WithAlpha(0.7f)).Place(new(0.5f), new(160, 270), new(620, 60));
        var field = frame.TextField(Palette.Violet, _name, "Name").Place(new(0.5f), new(160, 165), new(640, 130));
        (field.Line.Style, field.MostLetters) = (field.Line.Style with { Font = Fonts.Bold, Size = 50 }, LongestName);
        field.Node.Get<Image>()!.CornerRadius = 65;
        field.Changes.Subscribe(name => _name = name).AddTo(field);
        field.Select();
    }

    private void AddFaces(UiRect frame)
    {
        var keys = Portraits.Keys.ToArray();
        for (var i = 0; i < keys.Length; i++)
        {
            var key = keys[i];
            frame.RingedPortrait(key, ChoiceSize, RingWidth, key, key == _picture)
                .Place(new(0.5f), new((i - ((keys.Length - 1) / 2f)) * ChoiceStep, -90))
                .TouchButton(() => Choose(() => _picture = key));
        }
    }

    private void AddLevels(UiRect frame)
    {
        for (var i = 0; i < s_levels.Length; i++)
        {
            var (code, text) = s_levels[i];
            var isChosen = code == _level;
            var pill = frame.Panel(isChosen ? Palette.Violet : Color.White, 52, code).Place(new(0.5f), new((i - 1) * LevelStep, -252), new(LevelWidth, 104));
            pill.HasShadow = true;
            pill.Text(Words.Text(text)).Fill(20, 0, 20, 0).Style = new() { Font = Fonts.Bold, Size = 42, Color = isChosen ? Color.White : UiNodes.Ink, Shrinks = true, Wraps = false };
            pill.TouchButton(() => Choose(() => _level = code));
        }
    }

    private void Choose(Action change)
    {
        change();
        Show();
    }

    /// <summary>Who gets no name is called as the app calls its guests.</summary>
    private void Save()
    {
        var name = _name.Trim() is { Length: > 0 } typed ? typed : Words.Text("DefaultProfileNickName");
        var isSaved = page.Save(() =>
        {
            if (child is null)
                family.Create(name, _picture, _level);
            else
                family.Change(child with { Name = name, Picture = _picture, Level = _level });
        });
        if (isSaved)
            done();
    }

    private void AskToRemove() => page.Ask(canvas =>
    {
        var box = QuestionBox.Build(canvas, new(960, 680), (Cast.Bimo, "curious"), Words.Fill("FamilyRemoveChild", child!.Name),
            new(Icons.Back, Palette.Green, Words.Text("Cancel"), page.EndQuestion),
            new(Icons.Bin, Palette.Red, Words.Text("FamilyRemove"), Remove));
        if (family.Server is { } server)
            box.Text(Words.Fill("Entry_17", server), 30, UiNodes.Ink).Place(new(0.5f, 1), new(0, -204), new(860, 76));
    });

    private void Remove()
    {
        if (page.Save(() => family.Remove(child!.Id)))
            done();
    }

    /// <summary>A face that no other child has, as long as there are some.</summary>
    private static string FreePicture(IFamily family) =>
        Portraits.Keys.FirstOrDefault(key => family.Children.All(child => child.Picture != key)) ?? Portraits.Keys.First();
}
