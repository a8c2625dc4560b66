namespace Tovana.Engine;

/// <summary>
/// Finds which colliders touch, by their places alone: nothing has to be simulated for it.
/// What is found is collected first and told then, because those who hear of it may change everything.
/// </summary>
internal sealed class ContactFinder
{
    private static readonly Comparison<Candidate> s_fromTheLeft = static (a, b) => a.Left.CompareTo(b.Left);
    private static readonly Comparison<News> s_order = static (a, b) =>
        a.Kind != b.Kind ? a.Kind.CompareTo(b.Kind) : Contact.Compare(a.Contact, b.Contact);

    private readonly List<Candidate> _candidates = [];
    private readonly HashSet<Contact> _known = [];
    private readonly HashSet<Contact> _found = [];
    private readonly List<News> _news = [];

    public bool IsIdle => _known.Count == 0;

    /// <summary>Tells what ended and began since the last time and, when asked, what goes on.</summary>
    public void Run(List<Collider> colliders, bool tellsStay)
    {
        Find(colliders);
        _news.Clear();
        foreach (var contact in _known)
            if (!_found.Contains(contact))
                _news.Add(new News(ContactKind.Exit, contact));
        foreach (var contact in _found)
            if (!_known.Contains(contact))
                _news.Add(new News(ContactKind.Enter, contact));
            else if (tellsStay)
                _news.Add(new News(ContactKind.Stay, contact));
        _news.Sort(s_order);
        foreach (var (kind, contact) in _news)
            if (IsStillTrue(kind, contact))
                contact.Tell(kind);
    }

    /// <summary>Ends all contacts of a collider that was switched off.</summary>
    public void End(Collider collider)
    {
        var ended = _known.Where(contact => contact.A == collider || contact.B == collider).ToList();
        ended.Sort(Contact.Compare);
        foreach (var contact in ended)
            if (_known.Remove(contact))
                contact.Tell(ContactKind.Exit);
    }

    /// <summary>Forgets the contacts within a scene that goes as a whole: nobody there needs to hear of them.</summary>
    public void Forget(Scene scene) => _known.RemoveWhere(contact => contact.A.Node.Scene == scene && contact.B.Node.Scene == scene);

    private void Find(List<Collider> colliders)
    {
        _candidates.Clear();
        foreach (var collider in colliders)
            _candidates.Add(new Candidate(collider, collider.Placed));
        _candidates.Sort(s_fromTheLeft);
        _found.Clear();
        for (var i = 0; i < _candidates.Count; i++)
        {
            var (one, shape) = _candidates[i];
            for (var j = i + 1; j < _candidates.Count && _candidates[j].Left < shape.Bounds.Right; j++)
            {
                var (other, otherShape) = _candidates[j];
                if (shape.Touches(otherShape) && Contact.Of(one, other) is { Counts: true } contact)
                    _found.Add(contact);
            }
        }
    }

    /// <summary>An earlier listener may have switched off one of the two.</summary>
    private bool IsStillTrue(ContactKind kind, Contact contact) => kind switch
    {
        ContactKind.Exit => _known.Remove(contact),
        ContactKind.Enter => contact.A.IsRunning && contact.B.IsRunning && _known.Add(contact),
        _ => _known.Contains(contact),
    };

    private readonly record struct Candidate(Collider Collider, PlacedShape Shape)
    {
        public float Left => Shape.Bounds.Left;
    }

    private readonly record struct News(ContactKind Kind, Contact Contact);
}
