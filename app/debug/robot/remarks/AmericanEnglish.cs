using System.Text.RegularExpressions;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Words that an American child doesn't know or takes for something else, and what it says instead. They don't come back: a test reads all lines.</summary>
public static class AmericanEnglish
{
    internal static IReadOnlyList<(Regex Said, string Better)> Words { get; } =
    [
        Wording.Instead("[a-z]*colour[a-z]*", "color"),
        Wording.Instead("greys?", "gray"),
        Wording.Instead("favourites?", "favorite"),
        Wording.Instead("(centi|kilo|milli)?(metre|litre)s?", "meter, liter"),
        Wording.Instead("mum(my)?s?", "Mom, Mommy"),
        Wording.Instead("(?-i:biscuits?)", "cookie"),
        Wording.Instead("rubbers?(?! boots)", "eraser"),
        Wording.Instead("ladybirds?", "ladybug"),
        Wording.Instead("aubergines?", "eggplant"),
        Wording.Instead("prawns?", "shrimp"),
        Wording.Instead("queues?", "line"),
        Wording.Instead("(the|a) till", "counter"),
        Wording.Instead("(the|a|green) tick(?!-)", "the green button, the check mark"),
        Wording.Instead("(the|a|this) lift", "elevator"),
        Wording.Instead("sledges?", "sled"),
        Wording.Instead("carriages?", "train car"),
        Wording.Instead("parcels?", "package"),
        Wording.Instead("sweets", "candy"),
        Wording.Instead("rubbish", "trash"),
        Wording.Instead("plasters?", "bandage"),
        Wording.Instead("torch(es)?", "flashlight"),
        Wording.Instead("petrol", "gas"),
        Wording.Instead("kennels?", "doghouse"),
        Wording.Instead("jumpers?", "sweater"),
        Wording.Instead("footballs?", "soccer, or a ball"),
        Wording.Instead("pavements?", "sidewalk"),
        Wording.Instead("car parks?", "parking lot"),
        Wording.Instead("mend(s|ed|ing)?", "fix"),
        Wording.Instead("nee-naw", "wee-oo"),
        Wording.Instead("ready, steady", "ready, set"),
        Wording.Instead("dwarfs?", "gnome"),
        Wording.Instead("knobs?", "button"),
        Wording.Instead("brum", "vroom"),
        Wording.Instead("miss(ed)? out", "skip"),
        Wording.Instead("porridge", "oatmeal"),
        Wording.Instead("tyres?", "tire"),
        Wording.Instead("grann(y|ies)", "grandma"),
        Wording.Instead("pyjamas", "pajamas"),
        Wording.Instead("spilt", "spilled"),
        Wording.Instead("motorbikes?", "motorcycle"),
        Wording.Instead("banana skins?", "banana peel"),
        Wording.Instead("(on|a) holiday", "vacation"),
        Wording.Instead("ha(ve|ving) (a|another) go", "take a turn, try"),
        Wording.Instead("moving house", "moving day"),
        Wording.Instead("lying about", "lying around"),
        Wording.Instead("these ones", "these"),
        Wording.Instead("stroke", "pet"),
        Wording.Instead("travellers?", "traveler"),
        Wording.Instead("ice loll(y|ies)", "ice pop"),
        Wording.Instead("cogs?", "gear"),
        Wording.Instead("pocket money", "allowance, or just money"),
        Wording.Instead("the other way round", "the other way around"),
        Wording.Instead("shar(e|ed|ing) (it |them |the [a-z]+ )?out", "share"),
        Wording.Instead("(count|go on) in (two|three|four|five|sixe|seven|eight|nine|ten|hundred)s", "count by twos"),
        Wording.Instead("every sum", "them all"),
        Wording.Instead("well (spotted|measured|painted|hopped)", "good eye, great painting"),
        Wording.Instead("on your marks", "on your mark"),
        Wording.Instead("whizz(es|ing)?", "zoom"),
        Wording.Instead("join (all )?the dots", "connect the dots"),
        Wording.Instead("building sites?", "construction site"),
        Wording.Instead("in the playground", "on the playground"),
        Wording.Instead("stripy", "striped"),
        Wording.Instead("towards", "toward"),
    ];

    /// <summary>What should be said in the place of the first such word; null where all is well.</summary>
    public static string? Better(string line) =>
        Words.Where(word => word.Said.IsMatch(line)).Select(word => $"\"{line}\" Not \"{word.Said.Match(line).Value}\", but \"{word.Better}\".").FirstOrDefault();
}
