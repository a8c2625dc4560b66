namespace Tovana.Modules.Common.Trovik;

/// <summary>
/// Directs a stage. The script registers its actors, lets them come, talk and go, and then asks the child; this judges each answer, counts it,
/// helps, and tells the script what happened.
/// </summary>
public sealed partial class Trovik_StageSequence : Component
{
    private readonly List<Trovik_IActorable> _actors = [];

    private StageBase Stage => field ??= Node.FindAbove<StageBase>() ?? throw new InvalidOperationException($"\"{Node.Name}\" belongs to no stage.");

    private ShareData? Share => Node.FindAbove<ShareData>();

    private IEnumerable<Trovik_Item> Items => _actors.OfType<Trovik_Item>();

    private IEnumerable<Trovik_Slot> Slots => _actors.OfType<Trovik_Slot>();

    private Trovik_Speech? Speech => _actors.OfType<Trovik_Speech>().FirstOrDefault();

    /// <summary>The script can call them from now on, and items hear the child.</summary>
    public Trovik_StageSequence Register(params IEnumerable<Trovik_IActorable> actors)
    {
        foreach (var actor in actors.Except(_actors).ToArray())
        {
            _actors.Add(actor);
            if (actor is Trovik_Item item)
                Hear(item);
        }
        return this;
    }

    public Trovik_StageSequence RegisterList(params IEnumerable<IEnumerable<Trovik_IActorable>> collections) => Register(collections.SelectMany(static actors => actors));

    public Trovik_StageSequence ClearRegist(SequenceLayer layers)
    {
        foreach (var actor in Of(layers).ToArray())
        {
            _actors.Remove(actor);
            if (actor is Trovik_Item item)
                Ignore(item);
        }
        return this;
    }

    public Trovik_Character? FindCharacter(string key) => _actors.OfType<Trovik_Character>().FirstOrDefault(character => character.key == key);

    protected override void OnUpdate()
    {
        TellArea();
        Tick();
    }

    protected override void OnDestroy() => ClearRegist(SequenceLayer.All);

    private IEnumerable<Trovik_IActorable> Of(SequenceLayer layers) => _actors.Where(actor => layers.HasFlag(actor.SequenceLayer));

    private IEnumerable<Trovik_IActorable> Called(params IEnumerable<string> tags) => _actors.Where(actor => tags.Contains(actor.SequenceTag));
}
