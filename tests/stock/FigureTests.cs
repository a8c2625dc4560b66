/*
 * Checks the animated figures: that names asked for by lectures lead to a movement, skin, slot or
 * bone, and that what is drawn and how feet and wheels move is right. Most tests take a
 * SkeletonData, build a Skeleton and an AnimationState on it, set a movement without mixing, and
 * read bones or pixels at a known moment. Those that need nodes and passing time enter a Game
 * first and step it. Several run over Figures, so a new figure in one of its sources is tested
 * without further ado.
 */
namespace Tovana.Stock.Tests;

/// <summary>Lectures wait for animations and ask for them by many names.</summary>
public sealed class FigureTests
{
    /// <summary>
    /// Joins the figures of five sources, each with the name that failures show and that chooses
    /// the expected movements below. Recordings are left out.
    /// </summary>
    public static TheoryData<string, SkeletonData> Figures => [.. Cast.All.Select(static figure => (figure.Name, figure)), .. Guests.Names.Select(static name => (name, Guests.Get(name))), .. RigSheet.All.Where(static rig => rig.Kind != "recording"), .. Animals.Names.Select(static name => (name, Animals.Get(name))), .. Vehicles.Names.Select(static name => (name, Vehicles.Get(name)))];

    [Theory]
    [MemberData(nameof(Figures), DisableDiscoveryEnumeration = true)]
    public void EveryAnimationHasALengthThatCanBeWaitedFor(string name, SkeletonData figure)
    {
        // The limits include both ends: 0.6 s and 2 s pass.
        Assert.All(figure.Animations, movement => Assert.True(movement.Length is >= 0.6f and <= 2, $"{name} {movement.Name} takes {movement.Length} s"));
        // A way is known only once all of it has been worked out, with every bone that it names.
        Assert.All(figure.Animations, static movement => Assert.True(movement.Way >= 0));
        // Whatever the figure, Resolve has to answer these with some movement, even if it has none
        // of that name.
        foreach (var asked in new[] { "default01", "Idle_02", "correct2", "LeftWalk_03", "stage_clear", "reaction", "wrong_F" })
            Assert.NotNull(figure.Resolve!(asked));
    }

    /// <summary>
    /// A direction gives way to a word that says more: "Left" alone is "walk", but "right_fail" is
    /// "wrong". "back" is a movement of its own, while "BackMove" becomes "walk_back". "animation"
    /// says nothing and ends at "touch".
    /// </summary>
    [Theory]
    [InlineData("default01", "idle")]
    [InlineData("left_move", "walk")]
    [InlineData("eat_apple", "eat")]
    [InlineData("Success02", "correct")]
    [InlineData("right_fail", "wrong")]
    [InlineData("correct_idle", "idle")]
    [InlineData("BackMove", "walk_back")]
    [InlineData("walk_in", "walk")]
    [InlineData("open", "touch")]
    [InlineData("fail", "wrong")]
    [InlineData("touch01", "touch")]
    [InlineData("clear_around", "clear")]
    [InlineData("surprise_end", "surprise")]
    [InlineData("back", "back")]
    [InlineData("Left", "walk")]
    [InlineData("animation", "touch")]
    [InlineData("change_gray", "correct")]
    [InlineData("call_wink", "wink")]
    [InlineData("Climbing2", "climb")]
    public void ANameFindsItsFamily(string asked, string found) => Assert.Equal(found, Cast.Bimo.Resolve!(asked)!.Name);

    /// <summary>
    /// A thing that opens reads some names differently: "open_idle" is the state of being open,
    /// "opened", and not the movement that leads there. "idle_line" means the outline, yet
    /// "wrong_stroke" stays "wrong".
    /// </summary>
    [Theory]
    [InlineData("idle_line", "outline")]
    [InlineData("wrong_stroke", "wrong")]
    [InlineData("open_idle", "opened")]
    [InlineData("greeting", "touch")]
    public void AThingFindsWhatFitsIt(string asked, string found) => Assert.Equal(found, Rigs.Opener(Things.Box(), Things.Box(isOpen: true)).Resolve!(asked)!.Name);

    /// <summary>A lecture's code names these and goes on when they end.</summary>
    [Theory]
    [MemberData(nameof(Figures), DisableDiscoveryEnumeration = true)]
    public void EveryFigureHasWhatItsKindIsAskedFor(string name, SkeletonData figure)
    {
        // The kind is read from the bones first, and the order matters: a vehicle with a door is
        // taken for a bus before the list of vehicles is asked. Without any such mark the figure's
        // own name is its kind, as with "candle" or "die".
        var kind = figure.FindBone("frontNear") >= 0 ? "quadruped" : figure.FindBone("nearFront") >= 0 ? "crawler" : figure.FindBone("wingR") >= 0 ? "bird" : figure.FindBone("door") >= 0 ? "bus" : Vehicles.Names.Contains(name) ? "vehicle" : figure.FindAnimation("caught") is null ? name : "swimmer";
        // A name without a line of its own falls to the last one, the longest list. A new simple
        // thing therefore needs its own line, or it must dance and swim as well.
        var standard = kind switch
        {
            "prop" => "idle appear touch correct wrong clear disappear outline grow1 grow2 grow3 grow4",
            "vehicle" => "idle move back stop up down touch wrong",
            "candle" => "fire turn_off default idle",
            "microphone" => "idle_mic intro_mic waiting listening processing answering complete_mic error",
            "record-button" => "mic micToWaiting waiting listening processing error completeToMic",
            "bus" => "idle move back stop up down touch wrong open opened close closed",
            "quadruped" => "idle walk run touch eat jump correct wrong clear sit sleep dig",
            "bird" => "idle walk fly land eat touch correct wrong",
            "swimmer" => "idle swim jump eat touch caught",
            "crawler" => "idle walk fly touch appear",
            "opener" => "closed open opened close appear correct wrong",
            "die" => "roll roll_1stop roll_2stop roll_3stop roll_4stop roll_5stop roll_6stop",
            _ => "idle idle2 talk smile correct wrong clear dance walk walk_front walk_back run jump land touch greeting appear disappear surprise curious eat hold carry push throw sit sleep blow turn fly swim "
                + "nod refusal shout roar watch stagger kick climb slide hang tug magic swing hammer dig brush",
        };
        if (figure.FindSlot("eyes") >= 0)
            standard += " wink shiver";
        // Except leaves what is asked for and missing. Movements beyond the list do no harm.
        Assert.Empty(standard.Split(' ').Except(figure.Animations.Select(static movement => movement.Name)));
    }

    /// <summary>A lecture may ask for any skin, slot or bone; the child always sees something.</summary>
    [Theory]
    [MemberData(nameof(Figures), DisableDiscoveryEnumeration = true)]
    public void UnknownNamesNeverFail(string kind, SkeletonData figure)
    {
        var skeleton = new Skeleton(figure);
        // SetSkin has to report success for each of these, whether or not the figure knows the
        // name.
        foreach (var skin in new[] { "violet", "skin_03", "default", "costume" })
            Assert.True(skeleton.SetSkin(skin), $"{kind} {skin}");
        skeleton.SetAttachment("ch1_oars2", "ch1_oars");
        Assert.NotNull(skeleton.FindSlot("ch1_oars2")?.Attachment);
        // Null empties the slot, but the slot itself stays and can still be found.
        skeleton.SetAttachment("ch1_oars2", null);
        Assert.Null(skeleton.FindSlot("ch1_oars2")!.Attachment);
        skeleton.SetAttachment("stroke", "stroke");
        Assert.IsType<Edge>(skeleton.FindSlot("stroke")?.Attachment);
        // Bones are found by likeness, so "arm_R2" must lead to some bone even in a figure without
        // arms.
        Assert.True(figure.FindNearestBone("arm_R2") >= 0);
    }

    [Fact]
    public void ASkinNamedAfterAColourDyesAThingAndAShirt()
    {
        var (candle, friend) = (new Skeleton(Rigs.Prop(Pictures.Get("candle"))), new Skeleton(Cast.Dodu));
        // Both are kept from before the dyeing, to compare with; the shirt also has to come back
        // with the skin "default".
        var (wax, shirt) = (candle.FindSlot("body")!.Attachment, friend.FindSlot("body")!.Attachment);
        candle.SetSkin("violet");
        friend.SetSkin("blue");
        Assert.NotEqual(wax, candle.FindSlot("body")!.Attachment);
        Assert.NotEqual(shirt, friend.FindSlot("body")!.Attachment);
        friend.SetSkin("default");
        Assert.Equal(shirt, friend.FindSlot("body")!.Attachment);
    }

    /// <summary>Arms, ears and jumps reach far beyond a figure's bounds; nothing of them is cut off, and the figure itself can take the picture's place.</summary>
    [Fact]
    public void APictureOfAFigureShowsAllOfItWhereItStands()
    {
        // The last value is the share of the movement that has passed: 0.5 of "hang" is the pose
        // halfway through.
        foreach (var (figure, movement, share) in new[] { (Cast.Vovev, "greeting", 0.3f), (Cast.Bimo, "jump", 0.47f), (Cast.Vezez, "hang", 0.5f), (Animals.Get("dog"), "sit", 0.2f) })
        {
            var (sprite, apple) = (figure.ToSprite(movement, share, static one => one.Hold(Pictures.Get("red apple"))), Pictures.Get("red apple"));
            var state = new AnimationState(new Skeleton(figure));
            state.Skeleton.Hold(apple);
            // Without mixing the pose is purely that of the movement at this moment; a blend would
            // differ from the sprite.
            state.Set(0, movement).MixDuration = 0;
            state.Advance(figure.FindAnimation(movement)!.Length * share);
            using var itself = Picture.Draw("figure", 1200, 1200, p => p.At(0, -400, p => state.Skeleton.Draw(p, Color.White))).ToTexture(0.25f);
            // The pivot is a share of the sprite's size, so this shift lays it on the origin,
            // where the figure itself stands in the other picture.
            using var picture = Picture.Draw("picture", 1200, 1200, p => p.At(0, -400, p => p.Draw(sprite, new(-sprite.Pivot.X * sprite.Size.X, -sprite.Pivot.Y * sprite.Size.Y, sprite.Size.X, sprite.Size.Y)))).ToTexture(0.25f);
            // Only opacity is compared, and small differences are let pass, as edges may be
            // smoothed differently. A quarter of 1200 is 300, so fewer than 40 of 90000 pixels may
            // differ.
            var strange = itself.GetPixels().Zip(picture.GetPixels()).Count(static pair => Math.Abs(pair.First.A - pair.Second.A) > 60);
            Assert.True(strange < 40, $"{figure.Name} differs in {strange} pixels when it does \"{movement}\"");
            Assert.InRange(sprite.Size.Y, 200, 700);
        }
    }

    /// <summary>Whoever looks out of a bus shows in the window and nowhere else, however far the arms reach.</summary>
    [Fact]
    public void APassengerShowsOnlyInTheWindow()
    {
        using var game = new Game();
        using var here = game.Enter();
        var bus = new Node("bus").Add<SkeletonRenderer>(static view => view.Data = Vehicles.Get("bus"));
        // This has to be drawn before anybody sits down, as it is what the full bus is compared
        // with.
        var empty = Draw();
        var friend = bus.Seat(Cast.Bimo, 2);
        friend.State.Set(0, "correct").MixDuration = 0;
        for (var i = 0; i < 25; i++)
            game.Step();
        var full = Draw();
        var window = bus.Bone("seat2").Position;
        var changed = Enumerable.Range(0, full.Width * full.Height).Select(i => (X: i % full.Width, Y: i / full.Width)).Where(at => full.GetPixel(at.X, at.Y) != empty.GetPixel(at.X, at.Y)).ToArray();
        // Without this, a passenger who isn't drawn at all would pass the next check, which holds
        // for an empty list.
        Assert.True(changed.Length > 100);
        // Leads a pixel back to the bus's own measure: times 4 for the quarter size, less 400 for
        // half the width, less 100 because the origin is 150 below the middle of 500. Pixel (100,
        // 25) is thus (0, 0).
        Assert.All(changed, at => Assert.True(MathF.Abs((at.X * 4) - 400 - window.X) < 64 && MathF.Abs((at.Y * 4) - 100 - window.Y) < 66, $"{at} is outside of {window}"));
        Assert.Throws<ArgumentException>(() => bus.Seat(Cast.Vezo, 9));

        Texture Draw() => Picture.Draw("bus", 800, 500, p => p.At(0, -150, p => bus.Skeleton.Draw(p, Color.White))).ToTexture(0.25f);
    }

    [Fact]
    public void WheelsTurnTheWayThatAVehicleGoes()
    {
        foreach (var (movement, way) in new[] { ("move", -1), ("back", 1) })
        {
            var state = new AnimationState(new Skeleton(Vehicles.Get("bus")));
            state.Set(0, movement, loop: true).MixDuration = 0;
            // The sign tells the direction only until the wheel has made half a turn, so the time
            // is kept short.
            state.Advance(0.1f);
            // M12 is the sine of the turn, and y points up: negative is clockwise, as a wheel
            // rolls to the right.
            Assert.Equal(way, MathF.Sign(state.Skeleton.PlaceOf(Vehicles.Get("bus").FindBone("wheel1")).M12));
        }
    }

    [Fact]
    public void AHeadFromAPictureLosesItsOldEyesAndGetsLivingOnesInTheirPlace()
    {
        foreach (var (picture, eyes) in new[] { ("bear", new Vector2(4, 13)), ("girl", new Vector2(4.3f, 11)), ("pig face", new Vector2(4, 14)) })
        {
            var face = new PictureHead(picture).Face;
            // The shape of the eye is compared, not its size: for the bear 4 / 13 is 0.31, so 0.19
            // to 0.43 passes.
            Assert.Equal(eyes.X / eyes.Y, face.Eye.X / face.Eye.Y, 0.12f);
            // The mouth lies at least 15 below the eyes and no lower than 15.
            Assert.InRange(face.Mouth.Y, 15, face.Eye.Y - 15);
        }
        Assert.Throws<ArgumentException>(static () => new PictureHead("banana"));
    }

    /// <summary>A foot on the ground goes back evenly, and all feet do so alike, or they slide under a figure that walks on.</summary>
    [Theory]
    [MemberData(nameof(Figures), DisableDiscoveryEnumeration = true)]
    public void FeetOnTheGroundKeepTheirPlaceWhileAFigureGoes(string name, SkeletonData figure)
    {
        const int Moments = 100;
        string[] feet = ["footL", "footR", "frontNear", "frontFar", "hindNear", "hindFar", "nearFront", "nearMiddle", "nearHind", "farFront", "farMiddle", "farHind"];
        // A figure that neither walks nor runs drops out here and passes unchecked.
        foreach (var movement in new[] { "walk", "run" }.Select(figure.FindAnimation).OfType<Movement>())
        {
            var skeleton = new Skeleton(figure);
            var state = new AnimationState(skeleton);
            state.Set(0, movement.Name, loop: true).MixDuration = 0;
            var steps = new List<float>();
            foreach (var foot in feet.Select(figure.FindBone).Where(static bone => bone >= 0))
            {
                var places = new Vector2[Moments];
                for (var i = 0; i < Moments; i++)
                {
                    // The time is set by hand and then applied, which gives 100 evenly spaced
                    // poses. The end is left out, as it is the start of the next round.
                    state.Current()!.TrackTime = movement.Length * i / Moments;
                    state.Apply();
                    places[i] = skeleton.PlaceOf(foot).Translation;
                }
                var ground = places.Min(static place => place.Y) + 0.01f;
                // A step counts only if the foot is down at four moments in a row, from i - 1 to i
                // + 2, so that lifting and landing stay out. i ends at 97, whose last neighbour is
                // 99. Going back gives a positive step.
                steps.AddRange(Enumerable.Range(1, Moments - 3).Where(i => places[(i - 1)..(i + 3)].All(place => place.Y < ground)).Select(i => places[i].X - places[i + 1].X));
            }
            // The steps of all feet are in one list, so every foot is held against the first step
            // found.
            Assert.All(steps, step => Assert.True(MathF.Abs(step - steps[0]) < 0.05f, $"{name} slides when it {movement.Name}s: {step} instead of {steps[0]}"));
            Assert.True(steps.Count == 0 || steps[0] > 0);
        }
    }

    /// <summary>However fast a lecture moves an animal, it steps as fast as it goes, and backwards when it goes back.</summary>
    [Theory]
    [InlineData("horse", 2, 40), InlineData("horse", 1, 150), InlineData("chicken", 1, -60), InlineData("dog", 1, 110)]
    public void FeetKeepToTheWayThatAFigureReallyGoes(string name, float size, float speed)
    {
        using var game = new Game();
        using var here = game.Enter();
        var node = new Node(name) { LocalScale = new(size, size, 1) };
        var figure = node.Add<SkeletonRenderer>(view => view.Data = Animals.Get(name));
        figure.State.Set(0, "walk", loop: true).MixDuration = 0;
        var foot = figure.Bone(name == "chicken" ? "footL" : "hindNear");
        var (before, stood) = (Vector3.Zero, 0);
        for (var i = 0; i < 240; i++)
        {
            node.LocalPosition += new Vector3(speed / 60, 0, 0);
            game.Step();
            var now = foot.Position;
            // The height of the foot at rest, brought into the world by the scales of the node and
            // of the root bone. The node stays at y = 0, so nothing is added.
            var ground = figure.Data!.Bones[figure.Data.FindBone(foot.Name)].Rest.Y * node.Scale.Y * figure.Data.Bones[0].Rest.ScaleY;
            if (i > 1 && MathF.Max(before.Y, now.Y) < ground + 0.05f)
            {
                stood++;
                // A foot that stands must stay where it is in the world while the body moves on.
                // Even the slowest here, 40 a second, goes 0.67 in a step, so a foot carried along
                // would exceed 0.45.
                Assert.Equal(before.X, now.X, 0.45f);
            }
            before = now;
        }
        // Makes sure that enough of the 240 steps were really compared.
        Assert.True(stood > 60);
    }
}
