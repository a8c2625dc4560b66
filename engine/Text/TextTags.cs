/*
 * Cuts a text into spans at its tags, going from one '<' to the next while carrying the current
 * look. An opening tag puts the look before it on a stack, and its end tag brings that back; a
 * look never closed lasts to the text's end. Link names go into the caller's list, and a span
 * holds the index of its name there, or -1.
 */
using System.Globalization;

namespace Tovana.Engine;

/// <summary>
/// Reads the tags in a text: &lt;color=red&gt;, &lt;color=#ff8800&gt;, &lt;size=50%&gt;, &lt;link=name&gt;, &lt;br&gt; and their ends.
/// Anything else in angle brackets is plain text.
/// </summary>
internal static class TextTags
{
    public static List<TextSpan> Read(string text, List<string> links)
    {
        var spans = new List<TextSpan>();
        var looks = new Stack<(string Tag, TextSpan Look)>();
        var look = new TextSpan("", null, 1, -1);
        var start = 0;
        for (var open = text.IndexOf('<', StringComparison.Ordinal); open >= 0; open = text.IndexOf('<', open + 1))
        {
            var close = text.IndexOf('>', open);
            if (close < 0)
                break;
            var tag = text[(open + 1)..close];
            // A refused tag stays in the text, and the search resumes just behind its '<', so in
            // "a < b <br>" the break is still found.
            if (Apply(tag, look, looks, links) is not { } next)
                continue;
            Add(text[start..open]);
            if (tag == "br")
                Add("\n");
            look = next;
            start = close + 1;
            open = close;
        }
        Add(text[start..]);
        return spans;

        void Add(string part)
        {
            if (part.Length > 0)
                spans.Add(look with { Text = part });
        }
    }

    private static TextSpan? Apply(string tag, TextSpan look, Stack<(string Tag, TextSpan Look)> looks, List<string> links)
    {
        if (tag == "br")
            return look;
        // Ends only the innermost open tag; any other end tag stays visible as text.
        if (tag.StartsWith('/'))
            return looks.Count > 0 && looks.Peek().Tag == tag[1..] ? looks.Pop().Look : null;
        var split = tag.IndexOf('=', StringComparison.Ordinal);
        if (split < 0)
            return null;
        var (name, value) = (tag[..split], tag[(split + 1)..].Trim('"'));
        // A size replaces the outer one instead of multiplying it: 50% within 50% is still 0.5.
        TextSpan? next = name switch
        {
            "color" when Color.TryParse(value, out var color) => look with { Color = color },
            "size" when value.EndsWith('%') && float.TryParse(value[..^1], CultureInfo.InvariantCulture, out var percent) => look with { Scale = percent / 100 },
            "link" => look with { Link = links.Count },
            _ => null,
        };
        if (next is null)
            return null;
        // Added only now, so the index taken above as the count is this name's place: 0 for the
        // first.
        if (name == "link")
            links.Add(value);
        looks.Push((name, look));
        return next;
    }
}
