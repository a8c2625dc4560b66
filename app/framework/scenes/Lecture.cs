using System.Reflection;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// A lecture as the app finds it: the class <c>MN401Scene</c> in the folder MN401 describes the lecture MN401, and the file
/// <c>MN401.sounds</c> beside it says what is heard. A lecture that plays in the scene of another derives from its class.
/// </summary>
public abstract class Lecture
{
    private const string Suffix = "Scene";

    /// <summary>The lecture's code.</summary>
    public string Code => CodeOf(GetType());

    /// <summary>The number by which records know the lecture for ever: the catalogue's, or the code read as a number.</summary>
    public int Id => LectureCatalogue.Find(Code)?.Id ?? Code.Aggregate(0, static (id, letter) => (id * 36) + (char.IsDigit(letter) ? letter - '0' : letter - 'A' + 10));

    /// <summary>What the catalogue calls it.</summary>
    public virtual string Title => MainTexts.In("en-US").GetValueOrDefault(Code, Code);

    /// <summary>The videos that it plays: their names, and the stories that they tell.</summary>
    public virtual IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>>();

    /// <summary>The numbers that it says with <see cref="SpokenNumber"/>.</summary>
    public virtual IEnumerable<int> Numbers => [];

    /// <summary>The sums that a <see cref="Formula"/> says in it, such as "5 + 3 = 8".</summary>
    public virtual IEnumerable<string> Sums => [];

    /// <summary>All that is heard in it.</summary>
    public SoundSheet Sounds => SoundSheet.Of(GetType())
        .With(Numbers.Distinct().Select(static number => (SpokenNumber.KeyOf(number), Formula.Sentence($"{number}"))))
        .With(Sums.Distinct().SelectMany(Formula.LinesOf));

    /// <summary>All lectures of an assembly, by their codes.</summary>
    public static IReadOnlyList<Lecture> In(Assembly assembly) =>
        [.. assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(Lecture)) && !type.IsAbstract)
            .Select(static type => (Lecture)Activator.CreateInstance(type)!)
            .OrderBy(static lecture => lecture.Code, StringComparer.Ordinal)];

    /// <summary>The code in the name of a scene's class.</summary>
    internal static string CodeOf(Type scene) => scene.Name.EndsWith(Suffix, StringComparison.Ordinal) ? scene.Name[..^Suffix.Length] : scene.Name;

    /// <summary>Makes the lecture known to a game.</summary>
    public void AddTo(Game game)
    {
        game.Assets.Add(Code, () => new SceneSource(Code, _ => Build()), AssetLabels.Of(Code));
        // Hundreds of lectures are known, and few are opened: a list of sounds is read when its lecture is.
        game.Assets.AddWhenAsked(Code, () => Sounds.AddTo(game, Code));
        foreach (var (name, write) in Videos)
            Storyboard.Add(game, name, write);
    }

    /// <summary>Builds the lecture's scene, asleep.</summary>
    protected abstract void Build();
}
