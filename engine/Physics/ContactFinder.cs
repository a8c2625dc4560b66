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

    /// <summary>What only one of the two sides has heard yet.</summary>
    private readonly List<News> _halfTold = [];

    public bool IsIdle => _known.Count == 0;

    /// <summary>Tells what ended and began since the last time and, when asked, what goes on.</summary>
    public void Run(List<Collider> colliders, bool tellsStay)
    {
        Find(colliders);
        foreach (var contact in _known)
            if (!_found.Contains(contact))
                _news.Add(new News(ContactKind.Exit, contact));
        foreach (var contact in _found)
            if (!_known.Contains(contact))
                _news.Add(new News(ContactKind.Enter, contact));
            else if (tellsStay)
                _news.Add(new News(ContactKind.Stay, contact));
        _news.Sort(s_order);
        foreach (var news in _news)
            if (IsStillTrue(news))
                Tell(news);
        // The next search may come long after all these have gone.
        _candidates.Clear();
        _found.Clear();
        _news.Clear();
    }

    /// <summary>Ends all contacts of a collider that was switched off.</summary>
    public void End(Collider collider)
    {
        // Whoever hears of a beginning may switch it off: the other side still hears of that beginning first, and of the end then.
        foreach (var news in _halfTold.FindAll(news => news.Contact.Holds(collider)))
            TellOther(news);
        var ended = _known.Where(contact => contact.Holds(collider)).ToList();
        ended.Sort(Contact.Compare);
        foreach (var contact in ended)
            if (_known.Remove(contact))
                Tell(new News(ContactKind.Exit, contact));
    }

    /// <summary>Forgets the contacts within a scene that goes as a whole: nobody there needs to hear of them.</summary>
    public void Forget(Scene scene)
    {
        _known.RemoveWhere(IsWithin);
        _halfTold.RemoveAll(news => IsWithin(news.Contact));

        bool IsWithin(Contact contact) => contact.A.Node.Scene == scene && contact.B.Node.Scene == scene;
    }

    private void Tell(News news)
    {
        _halfTold.Add(news);
        news.Contact.A.Hear(news.Kind, news.Contact.B);
        TellOther(news);
    }

    private void TellOther(News news)
    {
        if (_halfTold.Remove(news))
            news.Contact.B.Hear(news.Kind, news.Contact.A);
    }

    private void Find(List<Collider> colliders)
    {
        foreach (var collider in colliders)
            _candidates.Add(new Candidate(collider, collider.Placed));
        _candidates.Sort(s_fromTheLeft);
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
    private bool IsStillTrue(News news) => news.Kind switch
    {
        ContactKind.Exit => _known.Remove(news.Contact),
        ContactKind.Enter => news.Contact.A.IsRunning && news.Contact.B.IsRunning && _known.Add(news.Contact),
        _ => _known.Contains(news.Contact),
    };

    private readonly record struct Candidate(Collider Collider, PlacedShape Shape)
    {
        public float Left => Shape.Bounds.Left;
    }

    private readonly record struct News(ContactKind Kind, Contact Contact);
}
